import type { RolloverRecommendationFormStatus, UiFormStepId } from '../../src/graphql/generated/schema.ts';
import { formElement, optionsOf, richText } from '../ui.ts';

// Quiz about whether a rollover suits an investor.

const step = (stepId: UiFormStepId, title: string, answer: string, ...options: Parameters<typeof optionsOf>) => ({
  id: answer,
  stepId,
  title,
  elements: [formElement('UiFormSelectComponent', `#/${answer}`, { options: optionsOf(...options) })],
});

const answers = ['horizon', 'employerStock', 'loan'];

export const rolloverQuiz = {
  formSchema: {
    id: 'rollover-recommendation',
    title: 'Rollover Quiz',
    steps: [
      step(
        'RolloverRecommendationIsInvestingForFuture',
        'When will you need this money?',
        'horizon',
        ['later', 'In five years or later'],
        ['soon', 'Sooner', 'For example for a home, or because you retire'],
      ),
      step(
        'RolloverRecommendationHasEmployerStock',
        'Does the account hold shares of your employer?',
        'employerStock',
        ['no', 'No'],
        ['yes', 'Yes', 'They can be taxed in a better way where they are'],
      ),
      step(
        'RolloverRecommendationHasAnOutstandingLoan',
        'Have you borrowed from the account?',
        'loan',
        ['no', 'No'],
        ['yes', 'Yes, and I still pay it back'],
      ),
    ],
  },
  validationSchema: {
    type: 'object',
    required: answers,
    properties: Object.fromEntries(answers.map((answer) => [answer, { type: 'string', minLength: 1 }])),
  },
};

/** Undefined if an answer is missing. */
export const assessRollover = (given: Record<string, unknown>): RolloverRecommendationFormStatus | undefined => {
  if (!answers.every((answer) => typeof given[answer] === 'string')) return undefined;
  if (given.horizon === 'soon') return 'REJECTED';
  return given.employerStock === 'yes' || given.loan === 'yes' ? 'PENDING' : 'APPROVED';
};

export const acknowledgement = richText(
  'Velor acts as a fiduciary when it recommends this rollover: the advice has to be in your best interest, not in ours.',
  { heading: 'What we have looked at' },
  'Your answers, what your present account costs and offers, and what ours does. We earn a yearly fee on what you bring over, and nothing if you leave it where it is.',
  { heading: 'What you should know' },
  'You may also leave the money with your employer’s plan, move it into the plan of a new employer, or take it out and pay taxes on it. Investments can lose value, whoever looks after them.',
);
