import { randomUUID } from 'node:crypto';

import { ownerOf } from './accounts.ts';
import { closeTime } from './calendar.ts';
import { mustSendDocuments } from './heldMovements.ts';
import { priceOf } from './market.ts';
import { cents, holdingsOf, today, totalOn, unitsOf } from './portfolio.ts';
import { ROLLOVER_STEPS } from './rollovers.ts';
import type { Account, Investor, Moment, Movement, Part, Rollover, World } from './types.ts';

/** Short: receipts show ten characters of it, and each must be known by them. */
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

/** Money that comes into a bank, or, below 0, leaves it. Anything else than a bank stays as it is. */
export const moveInBank = (world: World, id: string, dollars: number) => {
  const bank = world.banks.find((entry) => entry.id === id);
  if (bank) bank.balance = cents(bank.balance + dollars);
};

/** What came into a strategy after everything in it was asked for. */
const unitsSince = (world: World, { accountId, from, entriesThen }: Movement) =>
  world.entries
    .slice(entriesThen ?? world.entries.length)
    .reduce((sum, e) => (e.accountId === accountId && e.strategy === from && e.units > 0 ? sum + e.units : sum), 0);

/** Sells from one strategy. All units go at once when nothing, or less than a cent, would stay. */
const sell = (world: World, movement: Movement, day: number) => {
  const holding = holdingsOf(world, [movement.accountId], [movement.from]);
  const value = totalOn(holding, day);
  const price = priceOf(movement.from, day);
  const most = cents(Math.max(0, value - unitsSince(world, movement) * price));
  const amount = movement.liquidation ? most : Math.min(movement.amount, value);
  const all = amount >= value;
  const units = all ? unitsOf(world, movement.accountId, movement.from, day) : amount / price;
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

/** Prices may have fallen since it was asked for: no more moves than there is. */
const limitToValue = (world: World, movement: Movement, day: number) => {
  const value = totalOn(holdingsOf(world, [movement.accountId], [movement.from]), day);
  movement.amount = Math.min(movement.amount, value);
  movement.parts = shareOut(movement.amount, movement.parts);
};

/** Writes a movement into the ledger at the close of a day. */
export const settle = (world: World, movement: Movement, day: number) => {
  const comesFromOutside = isBank(world, movement.from) || movement.kind === 'rollover' || movement.from === 'outside';
  if (movement.kind === 'withdrawal') {
    sell(world, movement, day);
    if (movement.to === 'cash') enter(world, movement, 'cash', movement.amount, day);
  } else {
    if (movement.kind === 'rebalance') limitToValue(world, movement, day);
    if (!comesFromOutside) enter(world, movement, movement.from, -movement.amount, day);
    for (const part of movement.parts) enter(world, movement, part.strategy, part.amount, day);
  }
  movement.status = 'Completed';
  movement.done = Math.max(closeTime(day), movement.created);
  const investor = ownerOf(world, movement.accountId);
  if (investor && comesFromOutside && movement.kind !== 'reward') investor.firstInvestedAt ??= movement.done;
};

export const nextClose = (world: World) => closeTime(today(world) + 1);

/** What is already on its way out of a strategy. */
export const pendingWithdrawals = (world: World, accountId: string, strategy: string) =>
  cents(
    world.movements
      .filter((m) => m.status === 'Pending' && m.accountId === accountId && m.from === strategy)
      .reduce((sum, { amount }) => sum + amount, 0),
  );

type MovementFields = Omit<Movement, 'id' | 'systemIntentId' | 'status' | 'created' | 'due'> & { due?: Moment };

/** A movement that starts now and is due at the next close unless told otherwise. */
export const newMovement = (world: World, fields: MovementFields): Movement => ({
  id: newId('mv'),
  systemIntentId: newId('si'),
  status: 'Pending',
  created: world.now,
  due: nextClose(world),
  ...fields,
});

export const startMovement = (world: World, fields: MovementFields) => {
  const movement = newMovement(world, fields);
  world.movements.push(movement);
  if (movement.kind === 'deposit') {
    moveInBank(world, movement.from, -movement.amount);
    movement.isHeld = mustSendDocuments(ownerOf(world, movement.accountId)!);
  }
  return movement;
};

/** Cash that came in is invested at the next close as was chosen, which holds until nothing more is on its way. */
const investRollover = (world: World, { id: rolloverId, accountId, amount }: Rollover) => {
  const intent = world.investmentIntents.find((one) => one.accountId === accountId);
  if (!intent) return;
  const isLast = world.rollovers.every((one) => one.accountId !== accountId || one.status !== 'Pending');
  if (isLast) world.investmentIntents = world.investmentIntents.filter((one) => one !== intent);
  const parts = shareOut(amount, intent.destinations);
  startMovement(world, { accountId, kind: 'exchange', from: 'cash', to: 'strategies', amount, parts, rolloverId });
};

/** Each transfer goes one step on. The last brings the money. */
export const moveRollovers = (world: World) =>
  world.rollovers.flatMap((rollover) => {
    if (rollover.status !== 'Pending') return [];
    rollover.steps.push(world.now);
    if (rollover.steps.length < ROLLOVER_STEPS) return [];
    const { accountId, amount } = rollover;
    rollover.status = 'Completed';
    rollover.due = world.now;
    const movement = startMovement(world, {
      accountId,
      kind: 'rollover',
      from: 'outside',
      to: 'cash',
      amount,
      parts: [{ strategy: 'cash', amount, percent: 1 }],
      due: world.now,
    });
    settle(world, movement, today(world));
    investRollover(world, rollover);
    return movement;
  });

/** Nothing has come of it: no money left its place, or all of it is back. */
export const isUndone = ({ status }: Movement) => status === 'Canceled' || status === 'Issue';

/** Nobody asked for a reward, so nobody can call it off; nor what leaves a closed account. */
export const isCancellable = ({ kind, status, isFinal = false }: Movement) =>
  status === 'Pending' && kind !== 'reward' && !isFinal;

type Given = { amount: number; strategy?: string; source: string; due?: Moment };

/** Money that is given to an investor, and is theirs at the next close unless told otherwise. */
export const give = (world: World, { accountId }: Account, { amount, strategy = 'cash', source, due }: Given) =>
  startMovement(world, {
    accountId,
    kind: 'reward',
    from: 'outside',
    to: strategy === 'cash' ? 'cash' : 'strategies',
    source,
    amount,
    parts: [{ strategy, amount, percent: 1 }],
    due: due ?? nextClose(world),
  });

export const individualAccountOf = (world: World, { userId }: Investor) =>
  world.accounts.find((account) => account.userId === userId && account.type === 'individual' && account.active);
