import { createSelector } from '@reduxjs/toolkit';

import { admin } from '../../../core/accounts/admin';
import { reducerOf, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { StoreState } from '../../../core/store/types';
import type { RecurringTransferUiFragment } from '../../../graphql/generated/operations';

/** Recurring deposit or Levelfill, with texts for display. */
export type RecurringTransfer = RecurringTransferUiFragment;

export type AutomaticDepositsState = FlowState & {
  recurring: RecurringTransfer[];
  /** Sent with the next deletion, so that the service recognises a retry. */
  requestId: string;
  /** Transfer that the request id belongs to. */
  requestedFor: string | null;
  loading: boolean;
  /** Whether the list was ever loaded. Until then, an empty list doesn't mean that there are none. */
  listed: 'not yet' | 'failed' | 'yes';
};

declare module '../../../core/store/types' {
  interface StoreState {
    automaticDeposits: AutomaticDepositsState;
  }
}

export const automaticDepositsInitialState: AutomaticDepositsState = {
  ...flowInitialState,
  recurring: [],
  requestId: '',
  requestedFor: null,
  loading: false,
  listed: 'not yet',
};

export const names: SliceNames = [
  'automaticDeposits',
  'AUTOMATIC_DEPOSITS_SET_STATE',
  'AUTOMATIC_DEPOSITS_RESET_STATE',
  'SET_AUTOMATIC_DEPOSITS_NETWORK',
];

export const reducer = reducerOf(names, automaticDepositsInitialState);

export const isLevelfill = ({ amountType }: Pick<RecurringTransfer, 'amountType'>) => amountType === 'levelfill';

export const getRecurring = (state: StoreState) => state.automaticDeposits.recurring;

/** False until the list was loaded once. */
export const areRecurringKnown = (state: StoreState) => state.automaticDeposits.listed === 'yes';

export const getLevelfill = (state: StoreState) => getRecurring(state).find(isLevelfill);

export const getRecurringTransferById = (state: StoreState, id: string) =>
  getRecurring(state).find(({ recurringTransferId }) => recurringTransferId === id);

/** Transfers of a fixed amount, with the name of their account. */
export const selectRecurringAndAugment = createSelector([getRecurring, admin.accountsSelector], (recurring, accounts) =>
  recurring
    .filter((transfer) => !isLevelfill(transfer))
    .map((transfer) => ({
      ...transfer,
      accountLabel: accounts.find(({ accountId }) => accountId === transfer.accountId)?.accountLabel ?? '',
    })),
);
