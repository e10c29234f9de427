import { closeTime, dateOf } from './calendar.ts';
import { chargeFees } from './fees.ts';
import { payDividends } from './income.ts';
import { waitsForDocuments } from './missingDocuments.ts';
import { today } from './portfolio.ts';
import { payPromotions } from './promotions.ts';
import { runRecurring } from './recurring.ts';
import { advanceRollovers } from './rollovers.ts';
import { changeBankBalance, nextClose, settle } from './settlement.ts';
import type { Movement, World } from './types.ts';

const halfOfMonth = (day: number) => (new Date(dateOf(day)).getUTCDate() < 15 ? 1 : 2);

/** Pays income into the investors' own banks, twice a month. */
const payIncome = (world: World, day: number) => {
  if (halfOfMonth(day) === halfOfMonth(day - 1)) return;
  for (const { id, income } of world.banks) changeBankBalance(world, id, income);
};

/** Approves submitted documents at a close. The last approval lifts the investor's restrictions. */
const approveDocuments = (world: World) => {
  for (const investor of world.investors) {
    const sent = investor.documents.filter(({ status }) => status === 'SUBMITTED');
    for (const document of sent) document.status = 'APPROVED';
    if (sent.length && investor.documents.every(({ status }) => status === 'APPROVED')) investor.restrictions = [];
  }
};

/** Moves the clock forward by trading days. Returns the movements that changed. */
export const advance = (world: World, tradingDays: number): Movement[] => {
  const changed = new Set<Movement>();
  for (let step = 0; step < tradingDays; step++) {
    const day = today(world) + 1;
    world.now = closeTime(day);
    payIncome(world, day);
    approveDocuments(world);
    for (const movement of world.movements) {
      if (movement.status !== 'Pending' || movement.due > world.now) continue;
      if (waitsForDocuments(world, movement)) {
        movement.due = nextClose(world);
        continue;
      }
      settle(world, movement, day);
      if (movement.kind === 'withdrawal') changeBankBalance(world, movement.to, movement.amount);
      changed.add(movement);
    }
    for (const movement of [
      ...payDividends(world, day),
      ...chargeFees(world, day),
      ...runRecurring(world),
      ...advanceRollovers(world),
      ...payPromotions(world),
    ])
      changed.add(movement);
  }
  return [...changed];
};
