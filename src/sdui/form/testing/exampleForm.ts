import type { FormElement, FormElementOf, FormRule, FormStep } from '../types';

type Kind = FormElement['__typename'];

const nothing = { rule: null, hideFromFullStory: null };

/** Creates an element as the service sends it, with null for missing fields. */
const element =
  <K extends Kind>(__typename: K, empty: Omit<FormElementOf<K>, '__typename'>) =>
  (given: Partial<FormElementOf<K>>) =>
    ({ ...empty, ...given, __typename }) as unknown as FormElementOf<K>;

export const textInput = element('UiFormTextInputComponent', {
  ...nothing,
  ref: null,
  label: null,
  placeholder: null,
  type: null,
});
export const select = element('UiFormSelectComponent', { ...nothing, ref: null, multiple: null, options: null });
export const dropdown = element('UiDropdownSelectComponent', {
  ...nothing,
  ref: null,
  label: null,
  placeholder: null,
  options: null,
});
const selectWithDropdown = element('UiFormSelectWithDropdownComponent', {
  ...nothing,
  ref: null,
  options: null,
});
export const legal = element('UiLegalAgreementComponent', {
  ref: null,
  hideFromFullStory: null,
  optional: null,
  agreeText: null,
  agreements: null,
});
export const text = element('UiTextComponent', { text: null, style: null });
export const helpDrawer = element('UiHelpDrawerComponent', {
  tipText: null,
  drawerHeaderTitle: null,
  drawerDismissBtnText: null,
  drawerElements: null,
});
export const hasSeen = element('UiFormHasSeenComponent', { ref: null });

export const option = (value: string, title = value, subtitle: string | null = null) =>
  ({ __typename: 'UiFormOption', title, subtitle, value, icon: null }) as const;

type OptionWithDropdown = NonNullable<FormElementOf<'UiFormSelectWithDropdownComponent'>['options']>[number];

const optionWithWorth = (title: string, subtitle: string | null = null): OptionWithDropdown => ({
  __typename: 'UiFormOptionWithDropdown',
  title,
  subtitle,
  value: title.toLowerCase(),
  dropdown: {
    __typename: 'UiFormOptionDropdown',
    ref: `#/savings/${title.toLowerCase()}`,
    dropdownTitle: `How much in ${title.toLowerCase()}?`,
    options: [option('little', 'Less than $10,000'), option('much', '$10,000 or more')],
    disclaimer: { __typename: 'UiFormDropdownDisclaimer', label: 'An estimate is enough.' },
  },
});

const optionNone: OptionWithDropdown = {
  __typename: 'UiFormOptionWithDropdown',
  title: 'None of these',
  subtitle: null,
  value: 'none',
  dropdown: null,
};

export const rule = (ref: string, schema: unknown): FormRule => ({ __typename: 'UiFormRule', ref, schema });

export const step = (id: string, elements: FormElement[], given: Partial<FormStep> = {}): FormStep => ({
  __typename: 'UiFormStep',
  id,
  stepId: id as FormStep['stepId'],
  title: null,
  subtitle: null,
  skippable: null,
  skipCtaCopy: null,
  tip: null,
  rule: null,
  ...given,
  elements: elements as FormStep['elements'],
});

const states = ['Alabama', 'Alaska', 'Arizona', 'Arkansas', 'California', 'Colorado', 'Connecticut', 'Delaware'];

export const exampleSteps = [
  step(
    'OnboardEmployment',
    [select({ ref: '#/employment', options: [option('employed', 'Employed'), option('retired', 'Retired')] })],
    { title: 'What do you do for a living?', subtitle: 'Regulators want every broker to ask.' },
  ),
  step(
    'OnboardCompanyAffiliation',
    [
      textInput({ ref: '#/work/employer', label: 'Employer', placeholder: 'Where you work' }),
      textInput({ ref: '#/work/income', label: 'Yearly income', placeholder: '$0', type: 'CURRENCY' }),
      textInput({
        ref: '#/work/debts',
        label: 'Yearly payments for debts',
        type: 'CURRENCY',
        rule: rule('#/work/income', { type: 'string', minLength: 1 }),
      }),
    ],
    { title: 'Your work', rule: rule('#/employment', { const: 'employed' }) },
  ),
  step(
    'OnboardAddress',
    [
      textInput({ ref: '#/address/street', label: 'Street' }),
      dropdown({
        ref: '#/address/state',
        label: 'State',
        placeholder: 'Choose your state',
        options: states.map((name) => option(name)),
      }),
      textInput({ ref: '#/birthday', label: 'Birthday', placeholder: 'MM/DD/YYYY', type: 'DATE' }),
      textInput({ ref: '#/ssn', label: 'Social security number', type: 'SSN' }),
      helpDrawer({
        tipText: 'Why do you ask?',
        drawerHeaderTitle: 'Your number is safe',
        drawerElements: [
          text({ text: 'The law wants us to know who invests.', style: 'HEADING' }),
          text({ text: 'We keep the number encrypted and show it to nobody.', style: 'BODY' }),
        ],
      }),
    ],
    { title: 'Tell us about you' },
  ),
  step(
    'OnboardCurrentInvestments',
    [
      select({
        ref: '#/investments',
        multiple: true,
        options: [
          option('stocks', 'Stocks', 'Shares of companies'),
          option('bonds', 'Bonds', 'Loans to states and companies'),
          option('none', 'None of these'),
        ],
      }),
      hasSeen({ ref: '#/hasSeenInvestments' }),
    ],
    { title: 'What do you hold already?', skippable: true },
  ),
  step(
    'OnboardCurrentInvestmentsWithWorths',
    [
      selectWithDropdown({
        ref: '#/savings/kinds',
        options: [
          optionWithWorth('Cash', 'Bank accounts'),
          optionWithWorth('Homes', 'What you would sell them for'),
          optionNone,
        ],
      }),
      text({ text: 'Leave out what you owe.', style: 'BODY_SMALL' }),
    ],
    { title: 'And beside that?', skippable: true, skipCtaCopy: 'Not now' },
  ),
  step(
    'OnboardLegalAgreements',
    [
      legal({
        ref: '#/agreed',
        optional: true,
        agreeText: 'By pressing I Agree you accept:',
        agreements: [
          { __typename: 'UiLegalAgreement', link: 'https://velor.test/terms', linkText: 'Terms of use', subText: null },
          { __typename: 'UiLegalAgreement', link: 'https://velor.test/fees', linkText: '', subText: '(two pages)' },
        ],
      }),
    ],
    { title: 'Almost done' },
  ),
];

/** Schema for the answers of `exampleSteps`. */
export const exampleSchema = {
  type: 'object',
  required: ['employment', 'address', 'birthday', 'ssn'],
  if: { properties: { employment: { const: 'employed' } } },
  // oxlint-disable-next-line unicorn/no-thenable -- a JSON Schema keyword
  then: { required: ['work'] },
  properties: {
    work: {
      type: 'object',
      required: ['employer', 'income'],
      properties: { income: { type: 'string', pattern: '^\\$[\\d,]+(\\.\\d\\d?)?$' } },
    },
    address: { type: 'object', required: ['street', 'state'] },
    birthday: { type: 'string', pattern: '^\\d\\d/\\d\\d/\\d{4}$' },
    ssn: { type: 'string', pattern: '^\\d{3}-\\d\\d-\\d{4}$' },
  },
};
