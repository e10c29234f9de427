import { useRecentActivityQuery, useUserSlimHistoryQuery } from '../../../../graphql/generated/operations';
import type { RecentActivityItemStatus } from '../../../../graphql/generated/schema';
import { Defined } from '../../../../utils/filters';

const notMoving: unknown[] = ['Completed', 'Canceled', 'Issue', 'Upcoming'] satisfies `${RecentActivityItemStatus}`[];

/** Recent transfers of an account, if any. */
export const useRecentTransferActivity = ({ accountId, strategyKey }: { accountId: string; strategyKey?: string }) => {
  // Keeps the history query active: every transfer refetches both.
  useUserSlimHistoryQuery();
  const { data, loading, error, refetch } = useRecentActivityQuery({
    variables: { accountId, strategyKey },
    skip: !accountId,
  });
  const request = { hasFailed: Boolean(error), refetch, header: data?.recentActivity?.header };
  const rows = data?.recentActivity?.rows?.filter(Defined);
  if (!rows?.length)
    return { ...request, shouldShow: false as const, isLoading: loading && !data, isMoneyMoving: false, rows: null };
  const isMoneyMoving = !rows.every(({ tag }) => notMoving.includes(tag?.text));
  return { ...request, shouldShow: true as const, isLoading: false, isMoneyMoving, rows };
};
