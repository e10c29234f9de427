/*
 * Sets up an investor with a list of links to announcements and the records behind them. The
 * deposits are plain data; begin builds on them by topping up the bond holding to an exact value,
 * then adds an invitation with an unclaimed reward and the rollover that the first link names by
 * its id, 'roll-otis'.
 */
import { ownerOf } from '../world/accounts.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { cents, today, valueOf } from '../world/portfolio.ts';
import { newRollover } from '../world/rollovers.ts';
import { settle, startMovement } from '../world/settlement.ts';
import type { World } from '../world/types.ts';

const BONDS = 'velor-treasury';

/** Deposits the amount missing to a round sum, so that figures are easy to compare. */
const topUp = (world: World, accountId: string, wanted: number) => {
  // Measured against the holding's present value, so earlier deposits must already be in the
  // world. With 1,200,000 held and 1,284,300.55 wanted, 84,300.55 is paid in.
  const amount = cents(wanted - valueOf(world, accountId, BONDS));
  const movement = startMovement(world, {
    accountId,
    kind: 'deposit',
    from: `bank-${accountId}`,
    to: 'strategies',
    amount,
    parts: [{ strategy: BONDS, amount, percent: 1 }],
    due: world.now,
  });
  // Settled at once, with the movement due now, so that the holding reaches the wanted value
  // today.
  settle(world, movement, today(world));
};

/**
 * Shared by the cash deposit to 'T2' and the rollover record, so that both show the same amount.
 */
const ROLLOVER = 48_250.75;

export const investor: DemoInvestor = {
  purpose: 'announcements of every kind, one after the other',
  link: [
    'rollover/completed?userRolloverId=roll-otis',
    'treasuryDividendPayment/4907.74',
    'yieldboxMonthlySummary/march',
  ],
  person: {
    userId: 'otis',
    email: 'otis@example.com',
    firstName: 'Otis',
    lastName: 'Marchetti',
    phone: '5554447788',
    birthday: '05/23/1968',
    ssnLast4: '7531',
  },
  accounts: [
    { accountId: 'T1', type: 'individual', label: 'Individual', opened: '2025-03-03' },
    { accountId: 'T2', type: 'ira_traditional', label: 'Traditional IRA', opened: '2026-02-24' },
  ],
  banks: [{ id: 'bank-T1', accountId: 'T1', label: 'Harbor Street Bank', lastDigits: '4410', balance: 86_000 }],
  deposits: [
    ['T1', '2025-03-06', { [BONDS]: 900_000 }],
    ['T1', '2025-09-04', { [BONDS]: 250_000, cash: 15_000 }],
    ['T2', '2026-03-11', { cash: ROLLOVER }],
  ],
  rolledOver: ['T2'],
  begin: (world, at) => {
    // Works for 'T1' because its bank has the id that topUp builds, 'bank-T1'; 'T2' has no bank
    // here.
    topUp(world, 'T1', 1_284_300.55);
    ownerOf(world, 'T1')!.invitations.push({
      id: 'friend-nora',
      name: 'Nora Lindqvist',
      date: at('2026-02-18'),
      funded: true,
      reward: { id: 'otis-reward', amount: 35, status: 'unclaimed' },
    });
    world.rollovers.push(
      newRollover(world, {
        id: 'roll-otis',
        accountId: 'T2',
        provider: 'Granite Retirement',
        amount: ROLLOVER,
        created: at('2026-02-24'),
        arrived: at('2026-03-11'),
      }),
    );
  },
};
