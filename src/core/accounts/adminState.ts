import { navInitialState } from '../store/NavBase';
import type { BaseState } from '../store/Base';
import type { AccountRecord, BankRecord, ProfileRecord } from './records';

export type AdminState = BaseState & {
  accounts: AccountRecord[];
  /** False until the list has come, and again while it is fetched anew or when that has failed. */
  areAccountsKnown: boolean;
  banks: BankRecord[];
  confirmations: unknown[];
  currBank: BankRecord | null;
  currProfile: ProfileRecord | null;
  currTransaction: null;
  profiles: ProfileRecord[];
  statements: unknown[];
  /** Sent with the cancellation of a transfer, so that pressing twice cancels once. */
  requestId: string;
  /** The transfer whose cancellation was sent with that id. */
  requestedFor: string | null;
};

export const adminInitialState: AdminState = {
  ...navInitialState,
  accounts: [],
  areAccountsKnown: false,
  banks: [],
  confirmations: [],
  currBank: null,
  currProfile: null,
  currTransaction: null,
  profiles: [],
  statements: [],
  requestId: '',
  requestedFor: null,
};

declare module '../store/types' {
  interface StoreState {
    admin: AdminState;
  }
}
