import { readFileSync } from 'node:fs';

import { type Hands, roads } from '../e2e/roads.ts';
import { strategies } from '../service/world/catalogue.ts';
import { demoInvestors } from '../service/world/demoInvestors.ts';

/** Where a walk begins: who it is, and what leads there. */
export interface Beginning {
  investor?: string;
  lead?: (hands: Hands) => Promise<void>;
}

/** A link, a button, or a field with its text. */
type Step = string | RegExp | [field: string, text: string];

/** Ways on which money moves to its end, and to where chance seldom gets. */
const ways: [investor: string, ...steps: Step[]][] = [
  ['ben@example.com', 'Transfer', /^Deposit/, '5', '0', '0', 'Continue', 'Confirm'],
  ['ada@example.com', '/strategy/corestone', 'Withdraw', /^I need the money/, '2', '5', '0', 'Continue', /^Everyday/],
  ['ben@example.com', '/invest', /^Choose my own/, /^Main Street/, /^Corestone/, '5', '0', '0', 'Save', /^Continue/],
  ['ben@example.com', '/transfers', 'Recurring Investments', 'Add Recurring Deposit', 'Weekly', 'Save'],
  ['gwen@example.com', '/referrals/rewards/gwen-reward-iris', /^Corestone/, /^Invest/],
  ['lena@example.com', 'Account', /^Profile/, /Close Account/],
  ['june@example.com', 'Account', /^Profile/, /Close Account/],
  ['ben+nobank@example.com', '/transfers', 'Add Bank'],
  ['ivy@example.com', '/rollover/initiate', 'Traditional IRA', 'Continue', 'Find Your Provider', /^Copperline/],
];

const follow = async (hands: Hands, steps: Step[]) => {
  for (const step of steps) {
    if (Array.isArray(step)) await hands.type(...step);
    else if (typeof step === 'string' && step.startsWith('/')) await hands.follow(step);
    else await hands.press(step);
  }
};

export const beginnings: Beginning[] = [
  ...demoInvestors.map(({ person }) => ({ investor: person.email })),
  ...ways.map(([investor, ...steps]) => ({ investor, lead: (hands: Hands) => follow(hands, steps) })),
  ...roads.map(([, investor, ...steps]) => ({
    investor,
    lead: async (hands: Hands) => {
      for (const act of steps.flatMap(([, ...acts]) => acts)) await act(hands);
    },
  })),
];

/** Those of the tests and of the demo investors. */
export const links = [
  ...new Set([
    ...[...readFileSync('src/app/links.test.ts', 'utf8').matchAll(/\['(\/[^']+)'/g)].map(([, path]) => path!),
    ...demoInvestors.flatMap(({ link }) => link ?? []),
    ...strategies.map(({ key }) => `/strategy/${key}`),
  ]),
].filter((path) => !path.includes('__'));
