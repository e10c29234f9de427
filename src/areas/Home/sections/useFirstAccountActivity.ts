import { useAccountsQuery } from '../../../graphql/generated/operations';
import { useRecentTransferActivity } from '../../Activity/shared/recentActivity/useRecentTransferActivity';

/** The investor's first account, and whether money has been moved in it lately. */
export const useFirstAccountActivity = () => {
  const accountId = useAccountsQuery().data?.user?.accounts?.[0]?.accountId ?? '';
  const { shouldShow } = useRecentTransferActivity({ accountId });
  return { accountId, hasActivity: shouldShow };
};
