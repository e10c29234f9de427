/*
 * Describes how far the orders behind a crypto withdrawal have come. The movement's status picks
 * one of three stages, and the stage picks the texts. The amount is then split over the strategy's
 * basket in proportion to its shares at today's closing prices.
 */
import { findStrategy } from '../world/catalogue.ts';
import { findSecurity } from '../world/holdings.ts';
import { closeOf } from '../world/market.ts';
import { today } from '../world/portfolio.ts';
import type { Movement, World } from '../world/types.ts';
import { dollars } from '../world/wording.ts';

const STRATEGY = 'coinvault';

export const sellsCrypto = ({ kind, from }: Pick<Movement, 'kind' | 'from'>) =>
  kind === 'withdrawal' && from === STRATEGY;

const texts = {
  queued: { title: 'Your orders are in line', status: 'queued' },
  executing: { title: 'Selling your crypto', status: 'filling' },
  completed: { title: 'Nearly done', status: 'partiallyFilled' },
};

/** Progress of the orders behind a crypto withdrawal. The smallest one always lags behind. */
export const executionOf = (world: World, { amount, status, isExecuting }: Movement) => {
  const stage = status === 'Completed' ? 'completed' : isExecuting ? 'executing' : 'queued';
  const day = today(world);
  const basket = Object.entries(findStrategy(STRATEGY)!.basket);
  // Value of one whole basket, which scales the shares to the amount. With a basket worth 50 and
  // an amount of 100, a holding of 2 shares becomes an order for 100 / 50 * 2, written as 4.0000.
  const worth = basket.reduce((sum, [symbol, shares]) => sum + shares * closeOf(symbol, day), 0);
  return {
    strategyKey: STRATEGY,
    title: texts[stage].title,
    detail: `${dollars(amount)} from Coinvault`,
    executionStatus: texts[stage].status,
    orderDetails: basket.map(([symbol, shares], place) => ({
      symbol,
      name: findSecurity(symbol)?.name ?? symbol,
      price: closeOf(symbol, day),
      quantity: ((amount / worth) * shares).toFixed(4),
      status: stage === 'completed' && place === basket.length - 1 ? 'delayed' : stage,
    })),
  };
};
