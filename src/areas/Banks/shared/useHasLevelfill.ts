import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';

const RecurringTransfersQuery = graphql(`
  query RecurringTransfers {
    user {
      _CACHE_ID
      accounts {
        _CACHE_ID
        accountType
        recurringTransfers {
          _CACHE_ID
          amountType
        }
      }
    }
  }
`);

/** Whether the Individual account draws on a bank by Levelfill. */
export const useHasLevelfill = () => {
  const accounts = useQuery(RecurringTransfersQuery).data?.user?.accounts;
  const individual = accounts?.find((account) => account?.accountType === 'individual');
  return individual?.recurringTransfers?.some((transfer) => transfer?.amountType === 'levelfill') ?? false;
};
