import { useCallback } from 'react';

import { admin } from '../../../../core/accounts/admin';
import { trackEvent } from '../../../../core/analytics/facade';
import { goto } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import type { StoreAction } from '../../../../core/store/types';
import type { RecentActivityFragment } from '../../../../graphql/generated/operations';
import { RecentActivityRowType } from '../../../../graphql/generated/schema';
import { showAlert } from '../../../../platform/alert';

type Activity = Pick<RecentActivityFragment, 'rowId' | 'rowType' | 'header'>;

/** Action that opens the details of a row. */
const openerOf = (accountId: string, { rowId, rowType }: Activity): StoreAction | undefined => {
  const id = rowId ?? '';
  switch (rowType) {
    case RecentActivityRowType.Recurring:
      return admin.setUpcomingTransaction({ accountId, recurringTransferId: id });
    case RecentActivityRowType.Transfer:
      return admin.setCurrentTransaction({ accountId, movementId: id, showBackButton: true });
    case RecentActivityRowType.SystemIntent:
      return admin.setCurrentTransaction({ accountId, movementId: id, systemIntentId: id, showBackButton: true });
    case RecentActivityRowType.Rollover:
      return goto('RetirementRolloverReceipt', { userRolloverId: id, accountId });
    case RecentActivityRowType.ReWeight:
      return goto('ReweightReceipt', { systemIntentId: id, accountId });
    default:
      return undefined;
  }
};

/** Returns a function that opens the details of an activity. `from` is where it was pressed, for analytics. */
export const useNavToActivity = (accountId: string, from: string) => {
  const dispatch = useDispatch();
  return useCallback(
    (activity: Activity) => {
      const open = openerOf(accountId, activity);
      if (open) dispatch(open);
      else showAlert('Please update your app to see this activity');
      const { header: title, rowId: id, rowType: type } = activity;
      void dispatch(trackEvent('clicked-transaction', { accountId, title, id, type, from }));
    },
    [dispatch, accountId, from],
  );
};
