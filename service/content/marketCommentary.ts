import { richText } from '../ui.ts';
import { calendarDay, dateOf, dayAt, newYorkTime } from '../world/calendar.ts';
import { listedStrategies } from '../world/catalogue.ts';
import { closeOf, priceOf } from '../world/market.ts';
import { iso } from '../world/records.ts';
import type { Moment } from '../world/types.ts';
import { percent } from '../world/wording.ts';

/** Hour of publication in New York. */
const HOUR = 18;

const changed = (change: number) => `${change < 0 ? 'fell' : 'rose'} ${percent(Math.abs(change))}`;

const commentaryOf = (day: number) => {
  const changes = listedStrategies
    .map(({ key, name }) => ({ name, change: priceOf(key, day) / priceOf(key, day - 1) - 1 }))
    .sort((a, b) => b.change - a.change);
  const market = closeOf('IDX', day) / closeOf('IDX', day - 1) - 1;
  const [best, worst] = [changes[0]!, changes.at(-1)!];
  return {
    _CACHE_ID: `commentary:${day}`,
    title: 'Today at Velor',
    publishedAt: iso(newYorkTime(dateOf(day), HOUR)),
    summary: richText(
      `The whole market ${changed(market)} today. Among our strategies ${best.name} did best: it ${changed(best.change)}. ${worst.name} ${changed(worst.change)}.`,
      Math.abs(market) < 0.01
        ? 'A day like most others. We changed nothing because of it.'
        : 'A lively day. We have looked at every holding that moved more than the rest, and their reasons still hold.',
    ),
  };
};

/** Latest commentary. It appears once the day's closing prices are known. */
export const marketCommentaryAt = (now: Moment) => {
  const day = dayAt(calendarDay(now));
  if (dateOf(day) !== calendarDay(now)) {
    return {
      emptyState: {
        reason: 'MarketClosedToday' as const,
        mainText: 'The markets are closed today.',
        additionalText: 'We write again after the next trading day.',
      },
    };
  }
  if (now < newYorkTime(dateOf(day), HOUR)) {
    return {
      emptyState: {
        reason: 'WaitingForCommentary' as const,
        mainText: 'Today’s commentary is being written.',
        additionalText: 'It comes at 6 p.m. in New York.',
      },
    };
  }
  return { commentary: commentaryOf(day) };
};
