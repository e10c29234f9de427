import type { BankRecord } from '../../../core/accounts/records';
import { type SliceNames, sliceOf } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction } from '../../../core/store/types';

/** Amounts in cents, as typed. */
export type SmallAmounts = { amount1: string; amount2: string };

export type MicroVerifyState = FlowState & { micro?: SmallAmounts; selectedBank: BankRecord | null };

declare module '../../../core/store/types' {
  interface StoreState {
    microVerify: MicroVerifyState;
  }
}

export const microVerifyInitialState: MicroVerifyState = { ...flowInitialState, selectedBank: null };

export const names: SliceNames = [
  'microVerify',
  'MICRO_VERIFY_SET_STATE',
  'MICRO_VERIFY_RESET_STATE',
  'SET_MICRO_VERIFY_NETWORK',
];

const slice = sliceOf(names, microVerifyInitialState);

export const setField = (field: keyof SmallAmounts, value: string) =>
  ({ type: 'MICRO_VERIFY_SET_FIELD', field, value }) as const;

export const reducer = (state = microVerifyInitialState, action: RecordAction): MicroVerifyState => {
  if (action.type !== 'MICRO_VERIFY_SET_FIELD') return slice.reducer(state, action);
  const { field, value } = action as ReturnType<typeof setField>;
  return { ...state, micro: { amount1: '', amount2: '', ...state.micro, [field]: value } };
};
