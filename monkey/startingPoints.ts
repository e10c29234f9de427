import { type UserActions, journeys } from '../e2e/journeys.ts';
import { strategies } from '../service/world/catalogue.ts';
import { demoInvestors } from '../service/world/demoInvestors.ts';

/** Starting point of a walk: an investor and the steps that lead there. */
export interface StartingPoint {
  name: string;
  investor?: string;
  goToStart?: (user: UserActions) => Promise<void>;
}

/** A link, a button, or a field with its text. */
type Instruction = string | RegExp | [field: string, text: string];

/** Ways to pages that random steps seldom reach, or where money seldom moves. */
const rarePaths: [investor: string, ...steps: Instruction[]][] = [
  ['ben@example.com', 'Transfer', /^Deposit/, '5', '0', '0', 'Continue', 'Confirm'],
  ['ada@example.com', '/strategy/corestone', 'Withdraw', /^I need the money/, '2', '5', '0', 'Continue', /^Everyday/],
  ['ruth@example.com', 'Transfer', /^Withdraw/],
  ['ben@example.com', '/invest', /^Choose my own/, /^Main Street/, /^Corestone/, '5', '0', '0', 'Save', /^Continue/],
  ['ben@example.com', '/transfers', 'Recurring Investments', 'Add Recurring Deposit', 'Weekly', 'Save'],
  ['ben+nobank@example.com', '/transfers', 'Add Bank'],
  ['ben+numbers@example.com', '/transfers', 'Add Bank', 'Connect Manually'],
  ['ben@example.com', '/plaid-bank/bank-B1'],
  ['ben+banks@example.com', '/transfers', 'Levelfills', 'Next', 'Get Started'],
  ['ben+relink@example.com', '/transfers'],
  ['lena@example.com', ['PIN', '2468'], 'Account', /^Profile/, 'Close Account', /^Roth IRA/, 'Continue', 'Continue'],
  ['ada@example.com', 'Account', /^Profile/, 'Close Account', /^Individual/],
  ['ivy@example.com', '/rollover/initiate', 'Traditional IRA', 'Continue', 'Find Your Provider', /^Copperline/],
  ['ivy@example.com', '/rollover/initiate', /401/],
  ['june@example.com', 'Transfer', /^Invest/, /^Rollover/],
  ['ben+menu@example.com', 'Transfer', /^Index/],
  ['tom@example.com', /^Roth IRA/, /from Granite/],
  ['nia@example.com', 'Open your account', 'Maybe later', /^Choose investments/, 'Continue', 'Start'],
  ['gwen@example.com', '/referrals/rewards/gwen-reward-iris', /^Corestone/, /^Invest/],
];

const follow = async (user: UserActions, steps: Instruction[]) => {
  for (const step of steps) {
    if (Array.isArray(step)) await user.type(...step);
    else if (typeof step === 'string' && step.startsWith('/')) await user.follow(step);
    else await user.press(step);
  }
};

export const startingPoints: StartingPoint[] = [
  ...demoInvestors.map(({ person }) => ({ name: person.email, investor: person.email })),
  ...rarePaths.map(([investor, ...steps]) => ({
    name: `${investor.split('@')[0]} ${steps.join(' ')}`,
    investor,
    goToStart: (user: UserActions) => follow(user, steps),
  })),
  ...journeys.map(([name, investor, ...steps]) => ({
    name,
    investor,
    goToStart: async (user: UserActions) => {
      for (const act of steps.flatMap(([, ...acts]) => acts)) await act(user);
    },
  })),
];

const linksOfAll = [
  ...'/invest /transfers /account /inbox /rewards /documents /activity-center /ask-velor /target-portfolio'.split(' '),
  ...'/create-account/ira /rollover/initiate /diversify/info /account/financial-profile /onboard/magic-moment'.split(
    ' ',
  ),
  ...'/bank/b1/verify /plaid-bank/b1 /push-notification-settings /promocode/SPRING50 /promo-nudge'.split(' '),
  ...'/announcement/cash /announcement/income /announcement/pricing /announcement/treasury_gtm'.split(' '),
  ...'/treasuryDividendPayment/25000 /Upcoming-Investment /content/why-fewer'.split(' '),
  ...strategies.map(({ key }) => `/strategy/${key}`),
];

/** Links worth following for an investor. */
export const linksFor = (email: string) => {
  const own = demoInvestors.find(({ person }) => person.email === email)?.link ?? [];
  return [...new Set([...linksOfAll, ...[own].flat().map((path) => `/${path}`)])];
};
