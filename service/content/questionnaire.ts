import { existingAssetType } from '../../src/core/accounts/constants.ts';
import { formElement, image, optionsOf, pictureOf } from '../ui.ts';

// Questions about assets held elsewhere, asked before the first recommendation.

export const questionnaireIntro = {
  title: 'What do you hold elsewhere?',
  body: 'Two short questions, so that what we suggest goes well with what you already have. It takes a minute.',
  continueButtonLabel: 'Continue',
  skipButtonLabel: 'Skip',
  backgroundImage: image(pictureOf.backdrop('waves')),
};

const worths = optionsOf(
  ['lt10K', 'Under $10K'],
  ['lt25K', '$10K - $25K'],
  ['lt50K', '$26K - $50K'],
  ['lt100K', '$51K - $100K'],
  ['lt500K', '$101K - $500K'],
  ['gt500K', 'Over $500K'],
  ['unknown', 'I’m not sure'],
);

const kinds: Record<(typeof existingAssetType)[keyof typeof existingAssetType], [string, string?]> = {
  stocks: ['Stocks', 'Shares of single companies'],
  etfs: ['Funds', 'ETFs and mutual funds'],
  bonds: ['Bonds'],
  cash: ['Cash', 'Savings and money market accounts'],
  'real-estate': ['Real estate', 'Other than the home you live in'],
  crypto: ['Crypto'],
  alternatives: ['Something else', 'Private companies, art, commodities'],
};

export const questionnaireForm = {
  formSchema: {
    id: 'existing-assets',
    title: 'Your investments',
    steps: [
      {
        id: 'existing-assets',
        stepId: 'OnboardCurrentInvestmentsWithWorths' as const,
        title: 'What do you already own?',
        subtitle: 'Choose all that apply. An estimate is enough.',
        elements: [
          formElement('UiFormSelectWithDropdownComponent', '#/existingAssets/selected', {
            options: [
              ...Object.entries(kinds).map(([value, [title, subtitle]]) => ({
                value,
                title,
                subtitle,
                dropdown: {
                  ref: `#/existingAssets/${value}`,
                  dropdownTitle: `How much in ${title.toLowerCase()}?`,
                  options: worths,
                },
              })),
              { value: 'none', title: 'None of these' },
            ],
          }),
        ],
      },
    ],
  },
  validationSchema: {
    type: 'object',
    required: ['existingAssets'],
    properties: {
      existingAssets: {
        type: 'object',
        required: ['selected'],
        properties: { selected: { type: 'array', minItems: 1 } },
      },
    },
  },
};
