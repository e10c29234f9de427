import type { BaseState } from '../store/Base';
import { navInitialState } from '../store/NavBase';
import type { AccountRecord, BankRecord, ProfileRecord } from './records';

export type AdminState = BaseState & {
  accounts: AccountRecord[];
  /** False until the list is loaded, while it reloads, and after a failed load. */
  areAccountsKnown: boolean;
  banks: BankRecord[];
  confirmations: unknown[];
  currBank: BankRecord | null;
  currProfile: ProfileRecord | null;
  currTransaction: null;
  profiles: ProfileRecord[];
  statements: unknown[];
  /** Idempotency key for cancelling a transfer: a double press cancels once. */
  requestId: string;
  /** Id of the transfer that `requestId` was created for. */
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
