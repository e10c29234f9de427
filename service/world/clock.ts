import { ownerOf } from './accounts.ts';
import { closeTime, dateOf } from './calendar.ts';
import { chargeFees } from './fees.ts';
import { payDividends } from './income.ts';
import { today } from './portfolio.ts';
import { payPromotions } from './promotions.ts';
import { moveInBank, moveRollovers, nextClose, runRecurring, settle } from './settlement.ts';
import type { Investor, Movement, World } from './types.ts';

const halfOfMonth = (day: number) => (new Date(dateOf(day)).getUTCDate() < 15 ? 1 : 2);

/** What comes into the investors' own banks, twice a month. */
const payIncome = (world: World, day: number) => {
  if (halfOfMonth(day) === halfOfMonth(day - 1)) return;
  for (const { id, income } of world.banks) moveInBank(world, id, income);
};

/** What was sent by now is approved at a close. */
const approveDocuments = (world: World) => {
  for (const { documents } of world.investors) {
    for (const document of documents) if (document.status === 'SUBMITTED') document.status = 'APPROVED';
  }
};

const isComplete = ({ documents }: Investor) =>
  documents.every(({ status }) => status === 'APPROVED' || status === 'CANCELED');

/** A held movement is due at the first close at which its investor has proved who they are. */
const isWaiting = (world: World, movement: Movement) => {
  const investor = ownerOf(world, movement.accountId);
  if (!movement.isHeld || !investor || isComplete(investor)) return false;
  movement.due = nextClose(world);
  return true;
};

/** Moves the clock on by trading days. Gives the movements that changed. */
export const advance = (world: World, tradingDays: number): Movement[] => {
  const changed = new Set<Movement>();
  for (let step = 0; step < tradingDays; step++) {
    const day = today(world) + 1;
    world.now = closeTime(day);
    payIncome(world, day);
    approveDocuments(world);
    for (const movement of world.movements) {
      if (movement.status !== 'Pending' || movement.due > world.now || isWaiting(world, movement)) continue;
      settle(world, movement, day);
      if (movement.kind === 'withdrawal') moveInBank(world, movement.to, movement.amount);
      changed.add(movement);
    }
    for (const movement of [
      ...payDividends(world, day),
      ...chargeFees(world, day),
      ...runRecurring(world),
      ...moveRollovers(world),
      ...payPromotions(world),
    ])
      changed.add(movement);
  }
  return [...changed];
};
