import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { canAutoProgress } from './core/autoProgress';
import { getPresentSteps } from './core/steps';
import { isStepValid, validate } from './core/validate';
import { createFormValues } from './core/values';
import type { FormErrors, FormStep, FormValues } from './types';

/** The answers of a form; the component is drawn again after every write. */
export const useFormValues = (initialValues: unknown, remembered?: FormValues) => {
  const [form] = useState(() => createFormValues(initialValues, remembered));
  useSyncExternalStore(form.subscribe, form.getLatestFormValues, form.getLatestFormValues);
  useEffect(() => form.takeInitialValues(initialValues), [form, initialValues]);
  return form;
};

export const useValidate = (values: FormValues, schema: unknown) =>
  useMemo(() => validate(values, schema), [values, schema]);

export const useIsStepValid = (step: FormStep | undefined, errors: FormErrors) =>
  useMemo(() => isStepValid(step, errors), [step, errors]);

export const useDynamicSteps = (steps: FormStep[], values: FormValues) =>
  useMemo(() => getPresentSteps(steps, values), [steps, values]);

export const useCanAutoProgress = canAutoProgress;
