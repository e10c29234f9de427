import { createContext, useContext } from 'react';

import { throwErrorSafe } from '../../../core/reporting/errors';
import type { ButtonVariant } from './buttonVariants.data';

/** State that a button shares with its content. */
export type ButtonState = { variant: ButtonVariant; loading: boolean; disabled: boolean; pressed: boolean };

export const ButtonContext = createContext<ButtonState | undefined>(undefined);

const idle: ButtonState = { variant: 'primary', loading: false, disabled: false, pressed: false };

export const useButtonContext = () => {
  const state = useContext(ButtonContext);
  if (!state) throwErrorSafe(new Error('`useButtonContext` must be used within a `ButtonContext.Provider`'));
  return state ?? idle;
};
