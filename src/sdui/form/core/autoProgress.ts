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

/** Whether an answer leads on by itself: to the only question of a step, one of several choices, not answered yet. */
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
