import { useQuery } from '../../../graphql/hooks';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { VelorMenuTransferScreen_Query } from './offeringsMenu';

/** The offerings for a page that lists them. After a failure it asks again when people come back. */
export const useMenu = ({ skip = false } = {}) => {
  const { data, refetch } = useQuery(VelorMenuTransferScreen_Query, { skip });
  useRefreshOnReturn(() => !skip && !data && refetch());
  return data;
};
