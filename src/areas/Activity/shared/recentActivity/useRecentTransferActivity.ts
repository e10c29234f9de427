import { Defined } from '../../../../core/filters';
import { useRecentActivityQuery, useUserSlimHistoryQuery } from '../../../../graphql/generated/operations';
import type { RecentActivityItemStatus } from '../../../../graphql/generated/schema';

const notMoving: unknown[] = ['Completed', 'Canceled', 'Issue', 'Upcoming'] satisfies `${RecentActivityItemStatus}`[];

/** What the service counts as the account's recent movements of money, if there are any. */
export const useRecentTransferActivity = ({ accountId, strategyKey }: { accountId: string; strategyKey?: string }) => {
  // Loaded beside it: whatever moves money fetches both again.
  useUserSlimHistoryQuery();
  const { data, loading } = useRecentActivityQuery({ variables: { accountId, strategyKey }, skip: !accountId });
  const rows = data?.recentActivity?.rows?.filter(Defined);
  if (!rows?.length)
    return { shouldShow: false as const, isLoading: loading && !data, isMoneyMoving: false, rows: null };
  const isMoneyMoving = !rows.every(({ tag }) => notMoving.includes(tag?.text));
  return { shouldShow: true as const, isLoading: false, isMoneyMoving, rows, header: data?.recentActivity?.header };
};
