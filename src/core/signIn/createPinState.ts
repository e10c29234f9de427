import { reducerOf, type SliceNames } from '../store/Base';
import { flowInitialState, type FlowState } from '../store/FlowBase';

export type CreatePinState = FlowState & { pin: string; confirmPin: string; editMode: 'create' | 'update' };

declare module '../store/types' {
  interface StoreState {
    createPin: CreatePinState;
  }
}

export const createPinScreens = ['CreatePin', 'ConfirmPin'] as const;

/** Longer than any PIN, so it never matches one. */
export const NOT_CONFIRMED = '0123456789';

export const createPinInitialState: CreatePinState = {
  ...flowInitialState,
  pin: '',
  confirmPin: NOT_CONFIRMED,
  editMode: 'create',
};

export const createPinNames: SliceNames = [
  'createPin',
  'SET_CREATE_PIN_FIELD',
  'RESET_CREATE_PIN',
  'SET_CREATE_PIN_NETWORK',
];

export const reducer = reducerOf(createPinNames, createPinInitialState);
