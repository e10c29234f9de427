import { reducerOf, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';

export type BankState = FlowState & {
  /** Bank that is being verified. */
  verifying: string | null;
  /** Bank whose amounts were correct, until the service has saved the verification. */
  confirmed: string | null;
};

declare module '../../../core/store/types' {
  interface StoreState {
    bank: BankState;
  }
}

export const bankInitialState: BankState = { ...flowInitialState, verifying: null, confirmed: null };

export const names: SliceNames = ['bank', 'BANK_SET_STATE', 'BANK_RESET_STATE', 'SET_BANK_NETWORK'];

export const reducer = reducerOf(names, bankInitialState);
