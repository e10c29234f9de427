import { createContext, useContext } from 'react';

import { throwErrorSafe } from '../../../core/reporting/errors';

/** State that an input shares with its children. */
export type InputState = {
  disabled: boolean;
  focused: boolean;
  isInvalid: boolean;
  masked: boolean;
  setMasked: (masked: boolean | ((masked: boolean) => boolean)) => void;
  /** Colour for icons at the end of the box. */
  fillColor: string;
  value: string | undefined;
};

export const InputContext = createContext<InputState | undefined>(undefined);

const idle: InputState = {
  disabled: false,
  focused: false,
  isInvalid: false,
  masked: false,
  setMasked: () => {},
  fillColor: '',
  value: '',
};

export const useInputContext = () => {
  const state = useContext(InputContext);
  if (!state) throwErrorSafe(new Error('`useInputContext` must be used within a `InputContext.Provider`'));
  return state ?? idle;
};
