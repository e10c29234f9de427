import { createSelector } from '@reduxjs/toolkit';

import { admin } from '../../../../core/accounts/admin';
import { getRecurring, isLevelfill } from '../../../Banks/shared/automaticDepositsState';

/** Each open account with its recurring transfers; `first` is one that moves a fixed amount, `all` counts Levelfills too. */
export const selectRecurringByAccount = createSelector(
  [getRecurring, admin.selectActiveAccounts],
  (recurring, accounts) =>
    accounts.map(({ accountId, accountLabel }) => {
      const own = recurring.filter((transfer) => transfer.accountId === accountId);
      const fixed = own.filter((transfer) => !isLevelfill(transfer));
      return { accountId, accountLabel, first: fixed[0]?.recurringTransferId, count: fixed.length, all: own.length };
    }),
);

export type RecurringOfAccount = ReturnType<typeof selectRecurringByAccount>[number];

/** Avoids re-renders when the transfers are loaded again without a change. */
export const isSameRecurring = (before: RecurringOfAccount[], now: RecurringOfAccount[]) =>
  before === now || JSON.stringify(before) === JSON.stringify(now);
