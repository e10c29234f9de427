import type { FormElement, FormStep } from '../types';

const inputs: readonly (FormElement['__typename'] | undefined)[] = [
  'UiDropdownSelectComponent',
  'UiFormCheckboxComponent',
  'UiFormSelectComponent',
  'UiFormTextInputComponent',
  'UiFormSelectWithDropdownComponent',
];

type Place = {
  step: FormStep | undefined;
  getFormValue: (reference: string | null) => unknown;
  isLastStep: boolean;
};

/**
 * Whether an answer opens the next step automatically. Only for an unanswered single choice that is the step's only
 * question.
 */
export const canAutoProgress = ({ step, getFormValue, isLastStep }: Place) => {
  const [only, ...others] = (step?.elements ?? []).filter(({ __typename }) => inputs.includes(__typename));
  return (
    !isLastStep &&
    others.length === 0 &&
    only?.__typename === 'UiFormSelectComponent' &&
    only.multiple !== true &&
    !getFormValue(only.ref)
  );
};
