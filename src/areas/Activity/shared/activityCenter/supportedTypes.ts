/** What an activity can be. Those that the service adds later have no page yet and are left out. */
const activityTypes = [
  'RolloverUserActivity',
  'TransactionUserActivity',
  'AccountActionUserActivity',
  'RecurringTransferUserActivity',
  'InterestPaymentUserActivity',
  'DistributionPaymentUserActivity',
  'RebalanceUserActivity',
  'YieldboxTransactionUserActivity',
] as const;

type SupportedActivityType = (typeof activityTypes)[number];

export const isSupportedActivityType = (typeName?: string | null): typeName is SupportedActivityType =>
  (activityTypes as readonly unknown[]).includes(typeName);
