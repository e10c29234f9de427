import { findAccount, ownerOf } from './accounts.ts';
import { closeTime, lastClosedDay } from './calendar.ts';
import { today } from './portfolio.ts';
import { settle, shareOut, startMovement } from './settlement.ts';
import type { Moment, Rollover, World } from './types.ts';

/** From the request to the money: one at each close. */
export const rolloverSteps = [
  'Transfer requested',
  'Received by your provider',
  'Approved by your provider',
  'Money sent',
  'Money arrives',
];

const ROLLOVER_STEPS = rolloverSteps.length;

const MONEY_SENT = 4;

/** Until the money is on its way. */
export const canCancelRollover = ({ status, steps }: Rollover) => status === 'Pending' && steps.length < MONEY_SENT;

/** So many moments between two, both included: closes, but for the first. */
const spread = (from: Moment, to: Moment, count: number) => {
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
    /** How many steps are done. */
    done?: number;
  };

/** Begins now unless told otherwise. */
export const newRollover = (
  world: World,
  { created = world.now, arrived, done = created < world.now ? 2 : 1, ...fields }: Fields,
): Rollover => {
  const { accountId, id } = fields;
  const account = findAccount(world, accountId);
  const owner = ownerOf(world, accountId);
  const steps = arrived ? spread(created, arrived, ROLLOVER_STEPS) : spread(created, world.now, done);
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
