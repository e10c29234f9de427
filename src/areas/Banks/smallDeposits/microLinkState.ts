import { type SliceNames, sliceOf } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction } from '../../../core/store/types';

export type NewBankAccount = {
  accountNumber: string;
  accountType: 'checking' | 'savings' | null;
  name: string;
  routingNumber: string;
};

export type MicroLinkState = FlowState & { micro: NewBankAccount };

declare module '../../../core/store/types' {
  interface StoreState {
    microLink: MicroLinkState;
  }
}

export const microLinkInitialState: MicroLinkState = {
  ...flowInitialState,
  micro: { accountNumber: '', accountType: null, name: '', routingNumber: '' },
};

export const names: SliceNames = [
  'microLink',
  'MICRO_LINK_SET_STATE',
  'MICRO_LINK_RESET_STATE',
  'SET_MICRO_LINK_NETWORK',
];

const slice = sliceOf(names, microLinkInitialState);

export const setField = <Field extends keyof NewBankAccount>(field: Field, value: NewBankAccount[Field]) =>
  ({ type: 'MICRO_LINK_SET_FIELD', field, value }) as const;

export const reducer = (state = microLinkInitialState, action: RecordAction): MicroLinkState => {
  if (action.type !== 'MICRO_LINK_SET_FIELD') return slice.reducer(state, action);
  const { field, value } = action as ReturnType<typeof setField>;
  // A form that is confirmed again without changes stays the same.
  return state.micro[field] === value ? state : { ...state, micro: { ...state.micro, [field]: value } };
};
