import type { UiFormStepId } from '../../src/graphql/generated/schema.ts';
import { formElement, optionsOf } from '../ui.ts';

// Forms for editing single fields of a financial profile.

const choice = (ref: string, ...options: Parameters<typeof optionsOf>) =>
  formElement('UiFormSelectComponent', `#/${ref}`, { options: optionsOf(...options) });

export const incomeBrackets: Parameters<typeof optionsOf> = [
  ['lt50K', 'Less than $50,000'],
  ['lt100K', '$50,000 to $100,000'],
  ['lt250K', '$100,000 to $250,000'],
  ['lt500K', '$250,000 to $500,000'],
  ['gt500K', 'More than $500,000'],
];

const income = (ref: string) =>
  formElement('UiFormTextInputComponent', `#/${ref}`, { label: 'Income', type: 'CURRENCY' });

interface Field {
  stepId: UiFormStepId;
  title: string;
  subtitle?: string;
  element: { ref: string };
}

const fields: Record<string, Field> = {
  taxFilingStatus: {
    stepId: 'OnboardTaxFilingStatus',
    title: 'How do you file your taxes?',
    element: choice(
      'taxFilingStatus',
      ['single', 'Single'],
      ['marriedJointly', 'Married filing jointly'],
      ['marriedSeparately', 'Married filing separately'],
      ['headOfHousehold', 'Head of household'],
    ),
  },
  preTaxIncome: {
    stepId: 'OnboardPreTaxIncome',
    title: 'What do you earn in a year?',
    subtitle: 'Before taxes. An estimate is enough.',
    element: income('preTaxIncome'),
  },
  preTaxHouseholdIncome: {
    stepId: 'OnboardPreTaxIncome',
    title: 'What does your household earn in a year?',
    subtitle: 'Both of you together, before taxes.',
    element: income('preTaxHouseholdIncome'),
  },
  income: {
    stepId: 'OnboardIncome',
    title: 'What do you earn in a year?',
    subtitle: 'Before taxes. An estimate is enough.',
    element: choice('income', ...incomeBrackets),
  },
  netWorth: {
    stepId: 'OnboardNetWorth',
    title: 'What do you own?',
    subtitle: 'Savings and investments, less what you owe.',
    element: choice(
      'netWorth',
      ['lt50K', 'Under $50K'],
      ['lt100K', '$51K - $100K'],
      ['lt200K', '$101K - $200K'],
      ['lt500k', '$201K - $500K'],
      ['lt1M', '$501K - $1M'],
      ['gt1M', '$1M+'],
    ),
  },
  timeHorizon: {
    stepId: 'OnboardTimeHorizon',
    title: 'When will you need this money?',
    element: choice(
      'timeHorizon',
      ['near', '1-5 years'],
      ['medium', '5-10 years'],
      ['long', '10-20 years'],
      ['extraLong', '20+ years'],
    ),
  },
  style: {
    stepId: 'OnboardRiskStyle',
    title: 'How do you want to invest?',
    element: choice(
      'riskProfileStyle',
      ['conservative', 'Conservative', 'Keeping what you have comes first'],
      ['moderate', 'Moderate', 'Ups and downs are part of it'],
      ['aggressive', 'Aggressive', 'Growth comes first'],
    ),
  },
};

export const riskProfileForm = (fieldName: string) => {
  const field = Object.hasOwn(fields, fieldName) ? fields[fieldName] : undefined;
  if (!field) return undefined;
  const { element, ...step } = field;
  const answer = element.ref.slice(2);
  return {
    formSchema: {
      id: `risk-profile:${fieldName}`,
      steps: [{ id: `risk-profile:${fieldName}`, ...step, elements: [element] }],
    },
    validationSchema: {
      type: 'object',
      required: [answer],
      properties: { [answer]: { type: 'string', minLength: 1 } },
    },
  };
};
