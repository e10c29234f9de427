import { useSelector } from '../../../core/store/hooks';
import { MISSING_DATA_ERROR_MSG, messageToShow } from '../../../core/store/messageToShow';
import { useAccountQuery } from '../../../graphql/generated/operations';
import { withdrawal } from './withdrawal';

/** Loads the source account. Known values stay on screen during a refresh. */
export const useQueriedAccount = () => {
  const accountId = useSelector((state) => withdrawal.getSelectedAccountId(state)) ?? '';
  const { data, error } = useAccountQuery({
    variables: { accountId },
    skip: !accountId,
    fetchPolicy: 'cache-and-network',
  });
  return {
    account: data?.account,
    /** Message for the investor. */
    error: error && !data ? messageToShow(error, MISSING_DATA_ERROR_MSG) : undefined,
    isLoading: Boolean(accountId) && !data && !error,
  };
};
