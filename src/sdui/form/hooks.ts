import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { canAutoProgress } from './logic/autoProgress';
import { getPresentSteps } from './logic/steps';
import { isStepValid, validate } from './logic/validate';
import { createFormValues } from './logic/values';
import type { Answer, FormErrors, FormStep, FormValues } from './types';

/** Answers of a form. Re-renders the component after every write. */
export const useFormValues = (initialValues: unknown, schema: unknown, remembered?: FormValues) => {
  const [form] = useState(() => createFormValues(initialValues, remembered));
  useSyncExternalStore(form.subscribe, form.getLatestFormValues, form.getLatestFormValues);
  useEffect(() => form.takeInitialValues(initialValues), [form, initialValues]);
  return {
    ...form,
    getFormValue: (reference: string | null | undefined) => form.getFormValue(reference, schema),
    setFormValue: (answer: Answer) => form.setFormValue(answer, schema),
  };
};

export const useValidate = (values: FormValues, schema: unknown) =>
  useMemo(() => validate(values, schema), [values, schema]);

export const useIsStepValid = (step: FormStep | undefined, errors: FormErrors, schema: unknown) =>
  useMemo(() => isStepValid(step, errors, schema), [step, errors, schema]);

export const useDynamicSteps = (steps: FormStep[], values: FormValues, schema: unknown) =>
  useMemo(() => getPresentSteps(steps, values, schema), [steps, values, schema]);

export const useCanAutoProgress = canAutoProgress;
