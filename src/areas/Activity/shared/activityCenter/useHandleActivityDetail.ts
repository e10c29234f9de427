import { admin } from '../../../../core/accounts/admin';
import { trackEvent } from '../../../../core/analytics/facade';
import { goto } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import type { StoreAction } from '../../../../core/store/types';
import { showAlert } from '../../../../platform/alert';
import { gotoAutomaticDeposit } from '../../../Banks/shared/automaticDeposits';
import type { UserActivity } from './ActivityList';
import { isSupportedActivityType } from './supportedTypes';

/** Action that opens the details of an activity. */
const openerOf = (activity: UserActivity): StoreAction => {
  const activityId = activity.activityId ?? '';
  const accountId = activity.accountId ?? '';
  const receipt = { accountId, showBackButton: true, showFooter: false };
  switch (activity.__typename) {
    case 'TransactionUserActivity':
      return admin.setCurrentTransaction({ ...receipt, movementId: activityId });
    case 'YieldboxTransactionUserActivity': {
      const movementId = activity.movementId || activityId;
      return admin.setCurrentTransaction({ ...receipt, movementId, systemIntentId: activityId });
    }
    case 'RolloverUserActivity':
      return goto('RetirementRolloverReceipt', { userRolloverId: activityId, accountId });
    case 'AccountActionUserActivity':
      return goto('ActivityCenter/AccountActionDetail', {
        accountTypeName: activity.activityAccountType?.displayName ?? '',
        accountActionDateString: activity.lastUpdated ?? '',
        accountActionType: activity.accountActionType ?? undefined,
      });
    case 'RecurringTransferUserActivity':
      return gotoAutomaticDeposit(activityId);
    case 'InterestPaymentUserActivity':
      return goto('ActivityCenter/InterestPaymentDetail', { interestPaymentId: activityId });
    case 'DistributionPaymentUserActivity':
      return goto('ActivityCenter/DistributionPaymentDetail', { dividendPaymentId: activityId });
    case 'RebalanceUserActivity':
      return goto('ReweightReceipt', { systemIntentId: activityId, accountId });
  }
};

/** Returns a function that opens the details of an activity. */
export const useHandleActivityDetail = (activity: UserActivity) => {
  const dispatch = useDispatch();
  return () => {
    const { __typename: type, accountId, activityId: id } = activity;
    if (isSupportedActivityType(type)) {
      void dispatch(trackEvent('activity-center-expand-receipt--tap', { activityType: type }));
      dispatch(openerOf(activity));
    } else {
      showAlert('Could not open this activity. Please try again later.');
    }
    void dispatch(trackEvent('native-activity-center-clicked-transaction', { accountId, id, type: type ?? 'unknown' }));
  };
};
