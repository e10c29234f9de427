import { randomUUID } from 'node:crypto';

import { ownerOf } from './accounts.ts';
import { closeTime } from './calendar.ts';
import { priceOf } from './market.ts';
import { mustSendDocuments } from './missingDocuments.ts';
import { cents, holdingsOf, today, totalOn, unitsFor } from './portfolio.ts';
import type { Account, Moment, Movement, Part, World } from './types.ts';

/** Short, because receipts show only ten characters of an id, which must still be unique. */
export const newId = (prefix: string) => `${prefix}-${randomUUID().slice(0, 8)}`;

/** Splits an amount by percentages. The parts add up to the cent. */
export const splitAmount = (amount: number, parts: { strategy: string; percent: number }[]): Part[] => {
  let left = amount;
  return parts.map(({ strategy, percent }, place) => {
    const part = place === parts.length - 1 ? cents(left) : cents(amount * percent);
    left -= part;
    return { strategy, amount: part, percent };
  });
};

const addEntry = (world: World, movement: Movement, strategy: string, dollars: number, day: number) =>
  world.entries.push({
    accountId: movement.accountId,
    strategy,
    day,
    units: dollars / priceOf(strategy, day),
    dollars,
    movementId: movement.id,
  });

const isBank = (world: World, id: string) => world.banks.some((bank) => bank.id === id);

/** Changes the balance of a bank. Ignores ids that aren't a bank's. */
export const changeBankBalance = (world: World, id: string, dollars: number) => {
  const bank = world.banks.find((entry) => entry.id === id);
  if (bank) bank.balance = cents(bank.balance + dollars);
};

/** Units that were bought after a full sale was requested. */
const unitsSince = (world: World, { accountId, from, ledgerLength }: Movement) =>
  world.entries
    .slice(ledgerLength ?? world.entries.length)
    .reduce((sum, e) => (e.accountId === accountId && e.strategy === from && e.units > 0 ? sum + e.units : sum), 0);

/** Sells from one strategy. */
const sell = (world: World, movement: Movement, day: number) => {
  const holding = holdingsOf(world, [movement.accountId], [movement.from]);
  const value = totalOn(holding, day);
  const price = priceOf(movement.from, day);
  const most = cents(Math.max(0, value - unitsSince(world, movement) * price));
  const amount = movement.liquidation ? most : Math.min(movement.amount, value);
  world.entries.push({
    accountId: movement.accountId,
    strategy: movement.from,
    day,
    units: -unitsFor(world, movement.accountId, movement.from, amount, day),
    dollars: -amount,
    movementId: movement.id,
  });
  movement.amount = amount;
  movement.parts = [{ strategy: movement.from, amount, percent: 1 }];
};

/** Prices may have fallen since the request: moves no more than is left. */
const limitToValue = (world: World, movement: Movement, day: number) => {
  const value = totalOn(holdingsOf(world, [movement.accountId], [movement.from]), day);
  movement.amount = Math.min(movement.amount, value);
  movement.parts = splitAmount(movement.amount, movement.parts);
};

/** Records a movement in the ledger at the close of a day. */
export const settle = (world: World, movement: Movement, day: number) => {
  const comesFromOutside = isBank(world, movement.from) || movement.kind === 'rollover' || movement.from === 'outside';
  if (movement.kind === 'withdrawal') {
    sell(world, movement, day);
    if (movement.to === 'cash') addEntry(world, movement, 'cash', movement.amount, day);
  } else {
    if (movement.kind === 'rebalance') limitToValue(world, movement, day);
    if (!comesFromOutside) addEntry(world, movement, movement.from, -movement.amount, day);
    for (const part of movement.parts) addEntry(world, movement, part.strategy, part.amount, day);
  }
  movement.status = 'Completed';
  movement.done = Math.max(closeTime(day), movement.created);
  const investor = ownerOf(world, movement.accountId);
  if (investor && comesFromOutside && movement.kind !== 'reward') investor.firstInvestedAt ??= movement.done;
};

export const nextClose = (world: World) => closeTime(today(world) + 1);

/** Pending amount that will leave a strategy. */
export const pendingWithdrawals = (world: World, accountId: string, strategy: string) =>
  cents(
    world.movements
      .filter((m) => m.status === 'Pending' && m.accountId === accountId && m.from === strategy)
      .reduce((sum, { amount }) => sum + amount, 0),
  );

type MovementFields = Omit<Movement, 'id' | 'systemIntentId' | 'status' | 'created' | 'due'> & { due?: Moment };

/** Creates a movement that starts now and is due at the next close by default. */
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
    changeBankBalance(world, movement.from, -movement.amount);
    movement.needsDocuments = mustSendDocuments(ownerOf(world, movement.accountId)!);
  }
  return movement;
};

/** Whether the money stayed where it was or has been returned. */
export const wasReversed = ({ status }: Movement) => status === 'Canceled' || status === 'Issue';

/** Investors can't cancel rewards, which they didn't request, or movements of a closed account. */
export const isCancellable = ({ kind, status, isFinal = false }: Movement) =>
  status === 'Pending' && kind !== 'reward' && !isFinal;

type Given = { amount: number; strategy?: string; source: string; due?: Moment };

/** Pays a reward to an investor, at the next close by default. */
export const payReward = (world: World, { accountId }: Account, { amount, strategy = 'cash', source, due }: Given) =>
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
