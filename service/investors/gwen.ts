/*
 * Describes an investor whose invitations and gifts cover many states, along with two ordinary
 * accounts. The lists are functions of the world's date converter, so each world gets objects of
 * its own. The begin step finds the investor, attaches both lists and a fee waiver, and only then
 * has the gifts paid. It takes the userId as a parameter, which lets a variant run the same setup
 * for its own person.
 */
import { individualAccountOf } from '../world/accounts.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { payGifts } from '../world/gifts.ts';
import type { Gift, Invitation, Moment, World } from '../world/types.ts';

/**
 * The status keeps its literal type this way; as a plain string it would not fit the reward of an
 * invitation.
 */
const unclaimed = (id: string, amount: number) => ({ id, amount, status: 'unclaimed' as const });

/**
 * The newest comes first. The two friends who haven't funded an account have no reward; the others
 * have one that is unclaimed, awarded or expired. The unclaimed amounts run from 12.5 to 1250.
 */
const invitationsOf = (at: (date: string) => Moment): Invitation[] => [
  { id: 'friend-tom', name: 'Tom Albright', date: at('2026-03-02'), funded: false },
  {
    id: 'friend-long',
    name: 'Maximiliana Featherstonehaugh-Cholmondeley of Upper Wolverton',
    date: at('2026-02-10'),
    funded: false,
  },
  {
    id: 'friend-iris',
    name: 'Iris Okafor',
    date: at('2025-11-25'),
    funded: true,
    reward: unclaimed('gwen-reward-iris', 50),
  },
  {
    id: 'friend-raj',
    name: 'Raj Patel',
    date: at('2025-10-06'),
    funded: true,
    reward: unclaimed('gwen-reward-raj', 12.5),
  },
  {
    id: 'friend-lea',
    name: 'Lea Sommer',
    date: at('2025-08-18'),
    funded: true,
    reward: unclaimed('gwen-reward-lea', 1250),
  },
  {
    id: 'friend-sam',
    name: 'Sam Whitlock',
    date: at('2025-05-12'),
    funded: true,
    reward: { id: 'gwen-reward-sam', amount: 75, status: 'awarded' },
  },
  {
    id: 'friend-ana',
    name: 'Ana Duarte',
    date: at('2025-02-03'),
    funded: true,
    reward: { id: 'gwen-reward-ana', amount: 25, status: 'expired' },
  },
];

/**
 * Gwen is the sender of four gifts and the recipient of one. Unsent gifts have no sent moment, and
 * their cards lack names; one card is entirely empty. The received gift is claimed, but its payout
 * on 2026-03-20 is eleven days after it was sent.
 */
const giftsOf = (at: (date: string) => Moment): Gift[] => [
  {
    id: 'gift-small',
    role: 'sender',
    status: 'unsent',
    amount: 100,
    card: { customizations: { backgroundColor: '#DF8600', emoji: '🎉' } },
    expires: at('2026-05-29'),
  },
  { id: 'gift-large', role: 'sender', status: 'unsent', amount: 2500, card: {}, expires: at('2026-04-30') },
  {
    id: 'gift-sent',
    role: 'sender',
    status: 'sent',
    amount: 50,
    card: {
      fromName: 'Gwen',
      toName: 'Otis',
      toEmail: 'otis@example.com',
      message: 'Happy birthday! May it grow as quickly as you do.',
      customizations: { backgroundColor: '#309C14', emoji: '🎂' },
    },
    expires: at('2026-05-29'),
    sent: at('2026-03-05'),
  },
  {
    id: 'gift-claimed',
    role: 'sender',
    status: 'claimed',
    amount: 100,
    card: {
      fromName: 'Gwen',
      toName: 'Priya',
      toEmail: 'priya@example.com',
      message: '',
      customizations: { backgroundColor: '#9C1414' },
    },
    expires: at('2026-02-27'),
    sent: at('2026-01-12'),
  },
  {
    id: 'gift-received',
    role: 'recipient',
    status: 'claimed',
    amount: 75,
    card: {
      fromName: 'Uncle Bo',
      toName: 'Gwen',
      toEmail: 'gwen@example.com',
      message: 'For your first steps.',
      customizations: { backgroundColor: '#2C2C2C', emoji: '🌱' },
    },
    expires: at('2026-06-30'),
    sent: at('2026-03-09'),
    payout: at('2026-03-20'),
  },
];

/** Sets up invitations and gifts. Variants of this investor use it, too. */
export const setUpRewards =
  (userId: string) =>
  (world: World, at: (date: string) => Moment): void => {
    // The investor must be in the world before this runs, under exactly this userId.
    const investor = world.investors.find((entry) => entry.userId === userId)!;
    investor.invitations = invitationsOf(at);
    investor.gifts = giftsOf(at);
    investor.feeWaivedUntil = at('2026-04-20');
    // This comes last because the investor must have the gifts by now. An individual account is
    // expected, too: for Gwen that is G1, not her Roth IRA.
    payGifts(world, investor, individualAccountOf(world, investor)!);
  };

/**
 * The link ends in the id of an unclaimed reward from the invitations above, so the two must
 * change together.
 */
export const investor: DemoInvestor = {
  purpose: 'rewards, invitations and gift cards',
  link: 'referrals/rewards/gwen-reward-iris',
  person: {
    userId: 'gwen',
    email: 'gwen@example.com',
    firstName: 'Gwen',
    lastName: 'Hollis',
    phone: '5558881212',
    birthday: '07/19/1988',
    ssnLast4: '2468',
    address: { line1: '7 Harbor Lane', line2: '', city: 'Duluth', state: 'MN', zipCode: '55802' },
  },
  accounts: [
    { accountId: 'G1', type: 'individual', label: 'Individual', opened: '2024-10-01', isCryptoLocked: true },
    { accountId: 'G2', type: 'ira_roth', label: 'Roth IRA', opened: '2025-01-06' },
  ],
  banks: [
    { id: 'bank-G1', accountId: 'G1', label: 'Lighthouse Checking', lastDigits: '7702' },
    { id: 'bank-G2', accountId: 'G2', label: 'Lighthouse Checking', lastDigits: '7702' },
  ],
  deposits: [
    ['G1', '2024-10-03', { corestone: 6000, uplands: 2500, coinvault: 800, cash: 400 }],
    ['G2', '2025-01-08', { 'velor-passive': 4000 }],
  ],
  begin: setUpRewards('gwen'),
};
