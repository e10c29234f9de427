import { calendarAge, dateOf, DAY, weekdayAge } from './calendar.ts';
import { CASH_RATE, strategies, securities } from './catalogue.ts';

const random = (seed: number) => {
  let state = seed;
  return () => {
    state = (state * 1_664_525 + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
};

/** Closing prices of one security, generated from its seed by weekday: every run gets the same ones. */
const makeCloses = ([seed, first, drift, volatility]: [number, number, number, number]) => {
  const next = random(seed * 7919 + 705 * 104_729);
  const closes: number[] = [];
  let price = first;
  return (weekday: number) => {
    while (closes.length <= weekday) {
      const surprise = (next() + next() + next() - 1.5) * 2;
      price *= 1 + drift / 252 + (volatility / Math.sqrt(252)) * surprise;
      closes.push(price);
    }
    return closes[weekday]!;
  };
};

const closes = new Map(securities.map(({ symbol, prices }) => [symbol, makeCloses(prices)]));
const seeds = new Map(securities.map(({ symbol, prices: [seed] }) => [symbol, seed]));
const baskets = new Map(strategies.map(({ key, basket }) => [key, Object.entries(basket)]));

export const closeOf = (symbol: string, day: number): number => {
  const close = closes.get(symbol);
  if (!close) throw new Error(`No security has the symbol ${symbol}`);
  return close(weekdayAge(day));
};

const priceOfBasket = (strategy: string, priceOfOne: (symbol: string) => number) => {
  const basket = baskets.get(strategy);
  if (!basket) throw new Error(`No strategy has the key ${strategy}`);
  return basket.reduce((sum, [symbol, shares]) => sum + shares * priceOfOne(symbol), 0);
};

/** Price of one unit of a strategy at a close. Cash grows by its yearly rate. */
export const priceOf = (strategy: string, day: number): number => {
  if (strategy === 'cash') return (1 + CASH_RATE) ** (calendarAge(day) / 365);
  return priceOfBasket(strategy, (symbol) => closeOf(symbol, day));
};

/** Price during trading hours. `part` runs from 0 at the previous close to 1 at the day's own close. */
export const closeDuring = (symbol: string, day: number, part: number) => {
  const before = closeOf(symbol, Math.max(0, day - 1));
  const change = closeOf(symbol, day) - before;
  // Each security has a curve of its own on each day.
  const phase = (dateOf(day) / DAY + 1.7 * seeds.get(symbol)!) % 7;
  const wave = Math.sin(Math.PI * part) * Math.sin((4 + phase) * Math.PI * part) * Math.abs(change) * 0.8;
  return before + change * part + wave;
};

export const priceDuring = (strategy: string, day: number, part: number) => {
  if (strategy !== 'cash') return priceOfBasket(strategy, (symbol) => closeDuring(symbol, day, part));
  const before = priceOf('cash', Math.max(0, day - 1));
  return before + (priceOf('cash', day) - before) * part;
};
