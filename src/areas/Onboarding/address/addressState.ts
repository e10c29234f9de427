import { reducerOf, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { AddressFields } from '../../../core/validation/useAddress';

export type AddressState = FlowState & {
  address: AddressFields;
  /** "update" also saves the address to the investor's profile, "create" doesn't. */
  editMode: 'create' | 'update';
};

declare module '../../../core/store/types' {
  interface StoreState {
    address: AddressState;
  }
}

export const addressScreens = ['Address', 'AddressConfirm', 'AddressReConfirm'] as const;

export const emptyAddress: AddressFields = { line1: '', line2: '', city: '', state: '', zipCode: '' };

export const addressInitialState: AddressState = { ...flowInitialState, address: emptyAddress, editMode: 'create' };

export const names: SliceNames = ['address', 'ADDRESS_SET_STATE', 'ADDRESS_RESET_STATE', 'SET_ADDRESS_NETWORK'];

export const reducer = reducerOf(names, addressInitialState);
