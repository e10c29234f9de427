import { randomUUID } from 'node:crypto';

import { closeTime, dateOf } from './calendar.ts';
import { priceOf } from './market.ts';
import { cents, holdingsOf, today, totalOn, unitsOf } from './portfolio.ts';
import type { Movement, Part, World } from './types.ts';

export const newId = (prefix: string) => `${prefix}-${randomUUID().slice(0, 8)}`;

/** Shares an amount out by percentages, so that the parts add up to the cent. */
export const shareOut = (amount: number, parts: { strategy: string; percent: number }[]): Part[] => {
  let left = amount;
  return parts.map(({ strategy, percent }, place) => {
    const part = place === parts.length - 1 ? cents(left) : cents(amount * percent);
    left -= part;
    return { strategy, amount: part, percent };
  });
};

const enter = (world: World, movement: Movement, strategy: string, dollars: number, day: number) =>
  world.entries.push({
    accountId: movement.accountId,
    strategy,
    day,
    units: dollars / priceOf(strategy, day),
    dollars,
    movementId: movement.id,
  });

const isBank = (world: World, id: string) => world.banks.some((bank) => bank.id === id);

/** Sells from one strategy. All units go at once when nothing, or less than a cent, would stay. */
const sell = (world: World, movement: Movement, day: number) => {
  const holding = holdingsOf(world, [movement.accountId], [movement.from]);
  const value = totalOn(holding, day);
  const amount = movement.liquidation ? value : Math.min(movement.amount, value);
  const all = amount >= value;
  const units = all ? unitsOf(world, movement.accountId, movement.from) : amount / priceOf(movement.from, day);
  world.entries.push({
    accountId: movement.accountId,
    strategy: movement.from,
    day,
    units: -units,
    dollars: -amount,
    movementId: movement.id,
  });
  movement.amount = amount;
  movement.parts = [{ strategy: movement.from, amount, percent: 1 }];
};

/** Writes a movement into the ledger at the close of a day. */
export const settle = (world: World, movement: Movement, day: number) => {
  const comesFromOutside = isBank(world, movement.from) || movement.kind === 'rollover' || movement.from === 'outside';
  if (movement.kind === 'withdrawal') {
    sell(world, movement, day);
    if (movement.to === 'cash') enter(world, movement, 'cash', movement.amount, day);
  } else {
    if (!comesFromOutside) enter(world, movement, movement.from, -movement.amount, day);
    for (const part of movement.parts) enter(world, movement, part.strategy, part.amount, day);
  }
  movement.status = 'Completed';
  movement.done = Math.max(closeTime(day), movement.created);
  const account = world.accounts.find(({ accountId }) => accountId === movement.accountId);
  const investor = world.investors.find(({ userId }) => userId === account?.userId);
  if (investor && comesFromOutside) investor.firstInvestedAt ??= movement.done;
};

export const nextClose = (world: World) => closeTime(today(world) + 1);

/** What is already on its way out of a strategy. */
export const pendingWithdrawals = (world: World, accountId: string, strategy: string) =>
  cents(
    world.movements
      .filter((m) => m.status === 'Pending' && m.accountId === accountId && m.from === strategy)
      .reduce((sum, { amount }) => sum + amount, 0),
  );

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const DAY = 86_400_000;

/** The next run of a schedule after a time. */
export const nextRunAfter = (time: number, schedule: World['recurring'][number]['schedule']) => {
  const matches = (date: Date) =>
    schedule.style === 'interval'
      ? weekdays[date.getUTCDay()] === schedule.dayOfWeek
      : schedule.days.includes(date.getUTCDate());
  let next = time + DAY;
  while (!matches(new Date(next))) next += DAY;
  return schedule.style === 'interval' ? next + (schedule.intervalCount - 1) * 7 * DAY : next;
};

const runRecurring = (world: World) => {
  const started: Movement[] = [];
  for (const transfer of world.recurring) {
    if (transfer.status !== 'active' || transfer.nextRun > world.now) continue;
    const cash = totalOn(holdingsOf(world, [transfer.accountId], ['cash']), today(world));
    const missing = transfer.levelfill ? Math.min(transfer.levelfill.max, cents(transfer.amount - cash)) : 0;
    const amount = transfer.levelfill ? missing : transfer.amount;
    if (!transfer.levelfill || missing >= transfer.levelfill.min) {
      const movement: Movement = {
        id: newId('mv'),
        systemIntentId: newId('si'),
        accountId: transfer.accountId,
        kind: 'deposit',
        from: transfer.bankId,
        to: 'strategies',
        amount,
        parts: shareOut(amount, transfer.parts),
        recurringId: transfer.id,
        status: 'Pending',
        created: world.now,
        due: nextClose(world),
      };
      world.movements.push(movement);
      started.push(movement);
    }
    transfer.nextRun = nextRunAfter(transfer.nextRun, transfer.schedule);
  }
  return started;
};

/** Moves the clock on by trading days. Gives the movements that changed. */
export const advance = (world: World, tradingDays: number): Movement[] => {
  const changed = new Set<Movement>();
  for (let step = 0; step < tradingDays; step++) {
    const day = today(world) + 1;
    world.now = closeTime(day);
    for (const movement of world.movements) {
      if (movement.status !== 'Pending' || movement.due > world.now) continue;
      settle(world, movement, day);
      changed.add(movement);
    }
    for (const movement of runRecurring(world)) changed.add(movement);
  }
  return [...changed];
};

export const isoDate = (day: number) => new Date(dateOf(day)).toISOString().slice(0, 10);
