import { createContext, type ReactNode, useContext } from 'react';

import type { Answer, FormErrors, FormStep, FormValues } from './types';

export type FormContext = {
  /** The JSON Schema of all answers, which also tells where references lead. */
  schema: unknown;
  errors: FormErrors;
  isLoading: boolean;
  /** Choosing an answer leads to the next step by itself. */
  canAutoProgress: boolean;
  stepCurrent: FormStep | undefined;
  stepCurrentIndex: number;
  stepCount: number;
  stepIsValid: boolean;
  /** Those that take part with the present answers. */
  steps: FormStep[];
  handleNext: () => void;
  handleBack: () => void;
  handleSkip: () => void;
  getFormValue: (reference: string | null | undefined) => unknown;
  getFormValues: () => FormValues;
  setFormValue: (answer: Answer) => void;
  renderStepContent: (step: FormStep) => ReactNode;
};

const nothing = () => {};

export const JsonFormContext = createContext<FormContext>({
  schema: undefined,
  errors: new Map(),
  isLoading: false,
  canAutoProgress: false,
  stepCurrent: undefined,
  stepCurrentIndex: 0,
  stepCount: 0,
  stepIsValid: false,
  steps: [],
  handleNext: nothing,
  handleBack: nothing,
  handleSkip: nothing,
  getFormValue: nothing,
  getFormValues: () => ({}),
  setFormValue: nothing,
  renderStepContent: () => null,
});

export const useJsonForm = () => useContext(JsonFormContext);
