import { states } from '../../src/core/validation/states.ts';
import type { UiFormStepId } from '../../src/graphql/generated/schema.ts';
import { formElement, optionsOf } from '../ui.ts';
import type { Address } from '../world/types.ts';

// Tax questions for finding the fund with the highest yield.

const field = (answer: string, label: string, type: 'TEXT' | 'CURRENCY' = 'TEXT') =>
  formElement('UiFormTextInputComponent', `#/${answer}`, { label, type });

const choice = (answer: string, ...options: Parameters<typeof optionsOf>) =>
  formElement('UiFormSelectComponent', `#/${answer}`, { options: optionsOf(...options) });

const step = (id: string, title: string, subtitle: string, elements: object[], more: object = {}) => ({
  id: `yieldbox:${id}`,
  title,
  subtitle,
  elements,
  ...more,
});

const text = { type: 'string', minLength: 1 };
const hasNewAddress = { ref: '#/currentAddressIsValid', schema: { const: 'no' } };

export const yieldboxForm = ({ line1, line2, city, state, zipCode }: Address) => ({
  formSchema: {
    id: 'yieldbox-opt-in',
    title: 'Yieldbox',
    steps: [
      step(
        'address',
        'Do you still live here?',
        [line1, line2, `${city}, ${state} ${zipCode}`].filter(Boolean).join(', '),
        [choice('currentAddressIsValid', ['yes', 'Yes'], ['no', 'No, I have moved'])],
        { stepId: 'YieldboxOptInAddressConfirmation' satisfies UiFormStepId },
      ),
      step(
        'new-address',
        'Where do you live now?',
        'Your state decides which taxes you pay.',
        [
          field('address/line1', 'Street address'),
          field('address/line2', 'Apartment or floor (optional)'),
          field('address/city', 'City'),
          formElement('UiDropdownSelectComponent', '#/address/state', {
            label: 'State',
            placeholder: 'Choose your state',
            options: states,
          }),
          field('address/zipCode', 'ZIP code'),
        ],
        { stepId: 'YieldboxOptInUpdateAddress' satisfies UiFormStepId, rule: hasNewAddress },
      ),
      step('income', 'What do you earn in a year?', 'Before taxes. An estimate is enough.', [
        field('preTaxIncome', 'Your income', 'CURRENCY'),
        field('preTaxHouseholdIncome', 'Income of your household (optional)', 'CURRENCY'),
      ]),
      step('filing', 'How do you file your taxes?', 'As on your last return.', [
        choice(
          'taxFilingStatus',
          ['single', 'Single'],
          ['marriedJointly', 'Married, jointly'],
          ['marriedSeparately', 'Married, separately'],
          ['headOfHousehold', 'Head of household'],
          ['other', 'Something else'],
        ),
      ]),
    ],
  },
  validationSchema: {
    type: 'object',
    required: ['currentAddressIsValid', 'preTaxIncome', 'taxFilingStatus'],
    properties: { currentAddressIsValid: text, preTaxIncome: text, taxFilingStatus: text },
    if: { properties: { currentAddressIsValid: { const: 'no' } } },
    // oxlint-disable-next-line unicorn/no-thenable -- the word of the schema's language
    then: {
      required: ['address'],
      properties: {
        address: {
          type: 'object',
          required: ['line1', 'city', 'state', 'zipCode'],
          properties: {
            line1: text,
            city: text,
            state: text,
            zipCode: { type: 'string', pattern: String.raw`^\d{5}$` },
          },
        },
      },
    },
  },
});
