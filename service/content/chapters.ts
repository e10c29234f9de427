/*
 * Holds the onboarding questions as data and turns one chapter into the form that the app shows. A
 * chapter lists its steps together with JSON Schemas for the answers, and the two are tied by
 * name: form elements point at paths such as #/properties/income, which the schema has to define
 * under the same key. Chapters are taken in array order, and the ids accepted so far determine
 * which one comes next. The form carries its validation schema and the values given by the caller.
 */
import type { Schema } from '@cfworker/json-schema';

import { states } from '../../src/core/validation/states.ts';
import type { UiFormStepId } from '../../src/graphql/generated/schema.ts';
import { formElement, optionsOf } from '../ui.ts';
import { incomeBrackets } from './riskProfileForms.ts';

// Onboarding questions, grouped into chapters.

/** Path into the chapter's schema. Other forms refer to the answers directly: the app supports both. */
const refTo = (answer: string) => `#/properties/${answer.replaceAll('/', '/properties/')}`;

/**
 * Asks for one of several answers and stores it under the given name. Options are tuples of value,
 * label and, for some, a line of explanation. The schemas ask only for non-empty text here, so
 * adding an option needs no change to them.
 */
const choice = (answer: string, ...options: Parameters<typeof optionsOf>) =>
  formElement('UiFormSelectComponent', refTo(answer), { options: optionsOf(...options) });

/**
 * A slash in the name leads into a nested object: address/zipCode becomes
 * #/properties/address/properties/zipCode. The type stays TEXT unless the Social Security number
 * is asked for.
 */
const field = (answer: string, label: string, type: 'TEXT' | 'SSN' = 'TEXT') =>
  formElement('UiFormTextInputComponent', refTo(answer), { label, type });

const agreement = (link: string, linkText: string) => ({ link, linkText });

/**
 * One screen of a chapter. Its fields are sent to the app as they stand, so whatever is added here
 * becomes part of the form.
 */
interface Step {
  /**
   * Limited to the ids in the generated GraphQL schema, so a new step needs its id there first. It
   * has to be unique within a chapter, because the step's id in the form is made from both.
   */
  stepId: UiFormStepId;
  title: string;
  subtitle?: string;
  /**
   * Ties the step to a value elsewhere in the answers and a schema for it. Only the address
   * recommendation uses this, with an object at recommendedAddress, which is not among the
   * required answers.
   */
  rule?: { ref: string; schema: object };
  /**
   * Can be empty, as in the address recommendation, which has a title and a rule but no form
   * elements.
   */
  elements: object[];
}

/**
 * A group of steps that is submitted and accepted as a whole.
 */
interface Chapter {
  /**
   * Compared with the list of accepted chapters. Renaming it would make investors who have
   * finished the chapter get it again.
   */
  id: string;
  title: string;
  /**
   * Introduction before the first step. The first chapter has none and starts with its question.
   */
  splash?: { title: string; subtitle: string; continueButtonLabel: string };
  /**
   * Shown in this order. Each answer that must be given also needs an entry in required, under the
   * name used by its form element.
   */
  steps: Step[];
  /** JSON Schemas of the required answers. */
  required: Record<string, Schema>;
}

/**
 * The minimum length rejects an empty string. A missing answer is caught separately, by the list
 * of required names in schemaOf.
 */
const text: Schema = { type: 'string', minLength: 1 };

/**
 * The second address line is asked for but not mentioned here, so it may be left out, and JSON
 * Schema lets an extra property pass. The anchors in the pattern matter because JSON Schema
 * patterns match anywhere in a string: with them 12345 passes and 12345-6789 does not.
 */
const address: Schema = {
  type: 'object',
  required: ['line1', 'city', 'state', 'zipCode'],
  properties: { line1: text, city: text, state: text, zipCode: { type: 'string', pattern: String.raw`^\d{5}$` } },
};

/**
 * The order is the order of onboarding, since the next chapter is the first one not accepted. The
 * introduction to the profile speaks of six questions, so it has to change when a step is added or
 * removed. The Social Security number must contain its hyphens, in groups of three, two and four
 * digits. The agreement must be exactly true: a false answer fails just as a missing one does.
 */
const chapters: Chapter[] = [
  {
    id: 'pre-onboarding',
    title: 'Getting started',
    steps: [
      {
        stepId: 'OnboardVelorMenuChoice',
        title: 'What brings you here?',
        subtitle: 'You can do all of it later.',
        elements: [
          choice(
            'start',
            ['portfolio', 'Invest for my goals', 'A portfolio that fits how long you have'],
            ['cash', 'Earn more on my cash', 'There whenever you need it'],
            ['menu', 'Choose investments myself', 'Funds, stocks and more'],
          ),
        ],
      },
    ],
    required: { start: text },
  },
  {
    id: 'investor-profile',
    title: 'Your profile',
    splash: {
      title: 'Let’s get to know you',
      subtitle: 'Six short questions, so that what we suggest fits you.',
      continueButtonLabel: 'Start',
    },
    steps: [
      {
        stepId: 'OnboardTimeHorizon',
        title: 'When will you need this money?',
        elements: [
          choice(
            'investingTimeHorizon',
            ['near', '1-5 years'],
            ['medium', '5-10 years'],
            ['long', '10-20 years'],
            ['extraLong', '20+ years'],
          ),
        ],
      },
      {
        stepId: 'OnboardRiskStyle',
        title: 'What if your portfolio fell by a fifth?',
        elements: [
          choice(
            'investingStyle',
            ['conservative', 'I would sell', 'Keeping what I have comes first'],
            ['moderate', 'I would wait', 'Ups and downs are part of it'],
            ['aggressive', 'I would buy more', 'Growth comes first'],
          ),
        ],
      },
      {
        stepId: 'OnboardInvestingExperience',
        title: 'How long have you been investing?',
        elements: [
          choice(
            'investingExperience',
            ['none', 'I am new to it'],
            ['lt5', 'Less than 5 years'],
            ['lt10', '5 to 10 years'],
            ['gt10', 'More than 10 years'],
          ),
        ],
      },
      {
        stepId: 'OnboardIncome',
        title: 'What do you earn in a year?',
        subtitle: 'Before taxes. An estimate is enough.',
        elements: [choice('income', ...incomeBrackets)],
      },
      {
        stepId: 'OnboardNetWorth',
        title: 'What do you own?',
        subtitle: 'Savings and investments, without your home and less what you owe.',
        elements: [
          choice(
            'netWorth',
            ['lt50K', 'Less than $50,000'],
            ['lt200K', '$50,000 to $200,000'],
            ['lt500k', '$200,000 to $500,000'],
            ['lt1M', '$500,000 to $1 million'],
            ['gt1M', 'More than $1 million'],
          ),
        ],
      },
      {
        stepId: 'OnboardTaxFilingStatus',
        title: 'How do you file your taxes?',
        elements: [
          choice(
            'taxFilingStatus',
            ['single', 'Single'],
            ['marriedJointly', 'Married, filing jointly'],
            ['marriedSeparately', 'Married, filing separately'],
            ['headOfHousehold', 'Head of household'],
          ),
        ],
      },
    ],
    required: {
      investingTimeHorizon: text,
      investingStyle: text,
      investingExperience: text,
      income: text,
      netWorth: text,
      taxFilingStatus: text,
    },
  },
  {
    id: 'identity-verification',
    title: 'Your identity',
    splash: {
      title: 'Let’s verify it’s you',
      subtitle: 'The law asks every broker to know its investors. Have your Social Security number ready.',
      continueButtonLabel: 'Continue',
    },
    steps: [
      {
        stepId: 'OnboardAddress',
        title: 'Where do you live?',
        subtitle: 'Your legal address, no P.O. box.',
        elements: [
          field('address/line1', 'Street address'),
          field('address/line2', 'Apartment or floor (optional)'),
          field('address/city', 'City'),
          formElement('UiDropdownSelectComponent', refTo('address/state'), {
            label: 'State',
            placeholder: 'Choose your state',
            options: states,
          }),
          field('address/zipCode', 'ZIP code'),
        ],
      },
      {
        stepId: 'OnboardAddressRecommendation',
        title: 'Which address is right?',
        subtitle: 'We found a slightly different one.',
        rule: { ref: refTo('recommendedAddress'), schema: { type: 'object' } },
        elements: [],
      },
      {
        stepId: 'OnboardSSN',
        title: 'What is your Social Security number?',
        subtitle: 'We need it to verify you and to report your taxes. It is kept encrypted.',
        elements: [field('ssn', 'Social Security number', 'SSN')],
      },
      {
        stepId: 'OnboardLegalAgreements',
        title: 'One last thing',
        elements: [
          formElement('UiLegalAgreementComponent', refTo('hasAgreed'), {
            agreeText: 'By pressing “I Agree” you open an individual account and accept:',
            agreements: [
              agreement('https://velor.example/legal/customer-agreement', 'Customer agreement'),
              agreement('https://velor.example/legal/advisory-agreement', 'Advisory agreement'),
              agreement('https://velor.example/legal/privacy', 'Privacy notice'),
            ],
          }),
        ],
      },
    ],
    required: {
      address,
      ssn: { type: 'string', pattern: String.raw`^\d{3}-\d{2}-\d{4}$` },
      hasAgreed: { const: true },
    },
  },
];

/** JSON Schema for the submitted answers. */
export const schemaOf = ({ required }: Chapter): Schema => ({
  type: 'object',
  required: Object.keys(required),
  properties: required,
});

/** First chapter that hasn't been accepted yet. */
export const chapterAfter = (accepted: string[]) => chapters.find(({ id }) => !accepted.includes(id));

/**
 * Gives undefined for an unknown id, which the caller has to handle before asking for the
 * chapter's progress.
 */
export const findChapter = (chapterId: string) => chapters.find(({ id }) => id === chapterId);

/**
 * Combines the form, the schema for checking it and the answers so far. The values are passed on
 * unchecked, so a half-finished chapter can be shown again.
 */
export const chapterProgress = (chapter: Chapter, values: object) => {
  // The required answers are not taken out here, because schemaOf reads them from the chapter
  // itself.
  const { id, title, splash, steps } = chapter;
  // Ids are prefixed to keep forms and steps apart, for example
  // step:investor-profile:OnboardIncome. A step has no id of its own, so spreading it after the
  // computed one does not overwrite it.
  return {
    __typename: 'OnboardingProgress' as const,
    chapterId: id,
    formSchema: {
      id: `form:${id}`,
      title,
      splash,
      steps: steps.map((step) => ({ id: `step:${id}:${step.stepId}`, ...step })),
    },
    validationSchema: schemaOf(chapter),
    values,
  };
};
