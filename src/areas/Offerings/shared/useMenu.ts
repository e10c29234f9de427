import { useQuery } from '../../../graphql/hooks';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { VelorMenuTransferScreen_Query } from './offeringsMenu';

/** Offerings for a page that lists them. After a failure, returning to the page retries. */
export const useMenu = ({ skip = false } = {}) => {
  const { data, refetch } = useQuery(VelorMenuTransferScreen_Query, { skip });
  useRefreshOnReturn(() => !skip && !data && refetch());
  return data;
};
