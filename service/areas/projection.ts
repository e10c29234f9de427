import type { LeverId } from '../../src/graphql/generated/schema.ts';
import { area } from '../area.ts';
import { type Context, ownAccount, signedIn } from '../context.ts';
import { custom, glyphIcon, openText } from '../ui.ts';
import { assetTypes, findStrategy } from '../world/catalogue.ts';
import { ageOf, isoBirthdayOf } from '../world/investors.ts';
import { accountTotal, cents, strategyKeys, valueOf } from '../world/portfolio.ts';
import { recommendedShares } from '../world/recommendation.ts';
import type { Account, RecurringTransfer } from '../world/types.ts';
import { percent } from '../world/wording.ts';

const IDEAL = { rate: 0.07, weekly: 100 };
const CURRENT_RATE = 0.05;
const YEARS = 40;
/** Smaller amounts of cash don't count as waiting to be invested. */
const IDLE_CASH = 100;

const transfersOf = (context: Context, { accountId }: Account) =>
  context.world.recurring.filter((transfer) => transfer.accountId === accountId && transfer.status === 'active');

const weeklyAmount = ({ amount, schedule }: RecurringTransfer) =>
  schedule.style === 'interval' ? amount / schedule.intervalCount : (amount * schedule.days.length * 12) / 52;

const balancesOf = (context: Context, { accountId }: Account) => {
  const total = accountTotal(context.world, accountId);
  const cash = valueOf(context.world, accountId, 'cash');
  return { total, cash, invested: cents(total - cash) };
};

/** Value of a sum year by year, with a yearly rate and weekly deposits. */
const project = (start: number, rate: number, weekly: number) =>
  Array.from({ length: YEARS + 1 }, (_, x) => {
    const growth = (1 + rate) ** x;
    const paidIn = 52 * weekly * (rate ? (growth - 1) / rate : x);
    return { x, y: cents(start * growth + paidIn), y0: 0 };
  });

/** Shares by asset type, computed from amounts or shares by strategy. */
const barOf = (byStrategy: Record<string, number>) =>
  assetTypes
    .map(({ key, name, colour }) => ({
      assetKey: key,
      assetLabel: name,
      color: colour,
      total: Object.entries(byStrategy).reduce(
        (sum, [strategy, part]) => ((findStrategy(strategy)?.assetType ?? 'Cash') === key ? sum + part : sum),
        0,
      ),
    }))
    .filter(({ total }) => total > 0);

const lever = (id: LeverId, label: string, actionLabel: string, icon: string, completed = false) => ({
  id,
  label,
  actionLabel,
  completed,
  incompleteIcon: glyphIcon(icon),
  completeIcon: glyphIcon('check-circle'),
});

const future = (context: Context, account: Account) => {
  const { accountId } = account;
  const { total, cash, invested } = balancesOf(context, account);
  const held = Object.fromEntries(strategyKeys.map((key) => [key, valueOf(context.world, accountId, key)]));
  return {
    header: `Your Future: ${account.label}`,
    title: 'Your portfolio could be worth',
    chart: {
      label: { idealLabel: `With $${IDEAL.weekly} a week`, currentLabel: 'As now' },
      timeSliderPrefix: 'Age ',
      currentAge: ageOf(context.world, isoBirthdayOf(signedIn(context))),
    },
    checklist: {
      title: 'Three ways to get there',
      body: 'See what each of them does to your projection.',
      disclosureLink: {
        text: 'How this is calculated',
        uiAction: openText(
          `“With $${IDEAL.weekly} a week” also assumes that everything in this account is invested and grows by ${percent(IDEAL.rate)} a year.`,
          `“As now” assumes that what is invested grows by ${percent(CURRENT_RATE)} a year, and that your deposits stay as they are.`,
          'A projection is not a promise: investments can lose value.',
        ),
      },
      items: [
        lever('DIVERSIFY', 'Diversify your portfolio', 'View', 'chart-pie-slice'),
        lever('RECURRING', 'Invest every week', 'Set up', 'repeat', transfersOf(context, account).length > 0),
        lever('VELORCASH', 'Invest your idle cash', 'Invest', 'coins', cash < IDLE_CASH),
      ],
    },
    diversify: {
      title: 'Diversify',
      body: 'A mix that suits you can grow more steadily.',
      current: { meta: { title: 'Your portfolio', subtitle: 'Today' }, bar: barOf(held) },
      ideal: {
        meta: { title: 'Target portfolio', subtitle: 'For you' },
        bar: barOf(Object.fromEntries(recommendedShares(context.world, account))),
      },
      action: { text: 'Continue', uiAction: custom('NAVIGATE_DEPOSIT', { accountId }) },
    },
    recurring: {
      title: 'Invest every week',
      body: 'Small amounts add up when they come by themselves.',
      action: { text: 'Continue', uiAction: custom('NAVIGATE_RECURRING_DEPOSIT', { accountId }) },
    },
    velorCash: {
      title: 'Invest your cash',
      body: 'Cash that you don’t need soon could grow with the rest.',
      action: { text: 'Continue', uiAction: custom('NAVIGATE_DEPOSIT', { accountId }) },
    },
    portfolioMeta: { idealRate: IDEAL.rate, currentBalance: invested, idealBalance: total, velorCashValue: cash },
  };
};

export const projection = area({
  resolvers: {
    Query: {
      velorFuture: (_, { accountId }, context) => future(context, ownAccount(context, accountId)),
      velorFutureChart: (_, { accountId, type, P, r, M }, context) => {
        const account = ownAccount(context, accountId);
        const { total, invested } = balancesOf(context, account);
        if (type === 'ideal') return project(total, IDEAL.rate, IDEAL.weekly);
        const weekly = transfersOf(context, account).reduce((sum, transfer) => sum + weeklyAmount(transfer), 0);
        return project(P ?? invested, r ?? CURRENT_RATE, M ?? weekly);
      },
    },
  },
});
