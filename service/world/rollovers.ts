import { findAccount, ownerOf } from './accounts.ts';
import { closeTime, lastClosedDay } from './calendar.ts';
import { today } from './portfolio.ts';
import { settle, splitAmount, startMovement } from './settlement.ts';
import type { Moment, Rollover, World } from './types.ts';

/** Steps from request to arrival. One is completed at each close. */
export const rolloverSteps = [
  'Transfer requested',
  'Received by your provider',
  'Approved by your provider',
  'Money sent',
  'Money arrives',
];

const ROLLOVER_STEPS = rolloverSteps.length;

const MONEY_SENT = 4;

/** Possible until the money has been sent. */
export const canCancelRollover = ({ status, steps }: Rollover) => status === 'Pending' && steps.length < MONEY_SENT;

/** Spreads `count` times evenly from `from` to `to`. All but the first are closes. */
const spreadEvenly = (from: Moment, to: Moment, count: number) => {
  const first = lastClosedDay(from);
  const length = lastClosedDay(to) - first;
  const later = Array.from({ length: count - 1 }, (_, place) =>
    closeTime(first + Math.round((length * (place + 1)) / (count - 1))),
  );
  return [from, ...later];
};

type Fields = Pick<Rollover, 'id' | 'accountId' | 'provider' | 'amount'> &
  Partial<Rollover> & {
    arrived?: Moment;
    /** Number of completed steps. */
    done?: number;
  };

/** Creates a rollover that begins now by default. */
export const newRollover = (
  world: World,
  { created = world.now, arrived, done = created < world.now ? 2 : 1, ...fields }: Fields,
): Rollover => {
  const { accountId, id } = fields;
  const account = findAccount(world, accountId);
  const owner = ownerOf(world, accountId);
  const steps = arrived ? spreadEvenly(created, arrived, ROLLOVER_STEPS) : spreadEvenly(created, world.now, done);
  return {
    outside: {
      type: account?.type === 'ira_roth' ? 'ira_roth' : 'ira_traditional',
      owner: `${owner?.firstName} ${owner?.lastName}`,
      number: '4471-2093',
    },
    way: 'direct',
    controlNumber: `ACT-${id}`,
    status: arrived ? 'Completed' : 'Pending',
    created,
    steps,
    due: arrived ?? closeTime(lastClosedDay(world.now) + ROLLOVER_STEPS - done),
    ...fields,
  };
};

/**
 * Invests arrived cash at the next close according to the investor's intent, which is dropped after the last pending
 * rollover.
 */
const investRollover = (world: World, { id: rolloverId, accountId, amount }: Rollover) => {
  const intent = world.investmentIntents.find((one) => one.accountId === accountId);
  if (!intent) return;
  const isLast = world.rollovers.every((one) => one.accountId !== accountId || one.status !== 'Pending');
  if (isLast) world.investmentIntents = world.investmentIntents.filter((one) => one !== intent);
  const parts = splitAmount(amount, intent.destinations);
  startMovement(world, { accountId, kind: 'exchange', from: 'cash', to: 'strategies', amount, parts, rolloverId });
};

/** Completes one step of each pending rollover. The last step brings the money. */
export const advanceRollovers = (world: World) =>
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
