import type { FormElement, FormStep, FormValues } from '../types';
import { validateRule } from './rules';

/** Steps that apply to these answers. */
export const getPresentSteps = (steps: FormStep[], values: FormValues, schema: unknown) =>
  steps.filter(({ rule }) => !rule || validateRule(rule, values, schema));

/** References of all answers that an element collects. */
const referencesOf = (element: FormElement) => [
  ...('ref' in element ? [element.ref] : []),
  ...(element.__typename === 'UiFormSelectWithDropdownComponent'
    ? (element.options ?? []).flatMap(({ dropdown }) => (dropdown ? [dropdown.ref] : []))
    : []),
];

export const getStepReferences = (step: FormStep) => (step.elements ?? []).flatMap(referencesOf);
