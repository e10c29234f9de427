import type { UserActivity } from './ActivityList';

type ActivityType = NonNullable<UserActivity['__typename']>;

/** Supported types of activity. Newer ones have no page yet and are left out. */
const activityTypes: Record<ActivityType, true> = {
  RolloverUserActivity: true,
  TransactionUserActivity: true,
  AccountActionUserActivity: true,
  RecurringTransferUserActivity: true,
  InterestPaymentUserActivity: true,
  DistributionPaymentUserActivity: true,
  RebalanceUserActivity: true,
  YieldboxTransactionUserActivity: true,
};

export const isSupportedActivityType = (typeName?: string | null): typeName is ActivityType =>
  Object.hasOwn(activityTypes, typeName ?? '');
