import type { FaqTopic } from '../../src/graphql/generated/schema.ts';
import { openText } from '../ui.ts';

type Question = [question: string, answer: string];

const general: Question[] = [
  [
    'How do I add money?',
    'Link a bank account, choose an amount, and pick where it goes. It is invested at the next market close.',
  ],
  [
    'How long does a withdrawal take?',
    'Holdings are sold at the next market close. The money then goes to your cash or your bank.',
  ],
  [
    'Is my money protected?',
    'Your investments are held in your name. Protection does not cover losses from market movements.',
  ],
];

const cash: Question[] = [
  [
    'How does my cash earn interest?',
    'Interest is added every day at the rate shown, and you can move the money whenever you like.',
  ],
  ['Can I switch it off?', 'Yes, in the settings, at any time. Your money stays where it is.'],
];

const questions: Record<FaqTopic, Question[]> = {
  DEFAULT: general,
  FUNDED_HOME: [
    ...general,
    [
      'Why did my balance change?',
      'Balances follow the closing prices of what you hold. Deposits and withdrawals do not count as gains or losses.',
    ],
  ],
  INDEX_INVESTING: [
    ['What is an index fund?', 'One fund that holds a little of every company in a market.'],
    ...general,
  ],
  MANAGED_STOCKS: [
    ['Who picks the stocks?', 'Our investment team picks every company and follows it for as long as we hold it.'],
    ...general,
  ],
  YIELDBOX: cash,
  YIELDBOX_PROMO: cash,
};

export const questionsAbout = (topic?: FaqTopic | null) => questions[topic ?? 'DEFAULT'];

/** General questions. Tapping one opens the answer. */
export const faqItems = () =>
  questionsAbout().map(([title, answer]) => ({ title, action: openText({ heading: title }, answer) }));
