import { createContext, type ReactNode, useContext } from 'react';

import type { Answer, FormErrors, FormStep, FormValues } from './types';

export type FormContext = {
  /** JSON Schema of all answers. Also needed to resolve references. */
  schema: unknown;
  errors: FormErrors;
  isLoading: boolean;
  /** Whether choosing an answer opens the next step automatically. */
  canAutoProgress: boolean;
  stepCurrent: FormStep | undefined;
  stepCurrentIndex: number;
  stepCount: number;
  stepIsValid: boolean;
  /** Steps that apply to the current answers. */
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
