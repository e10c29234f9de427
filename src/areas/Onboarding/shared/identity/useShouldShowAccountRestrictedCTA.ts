import { goToRestrictedView } from '../../../../core/navigation/places';
import { useDispatch } from '../../../../core/store/hooks';
import { useAccountRestrictionsQuery } from '../../../../graphql/generated/operations';

/** Whether an account is restricted; null while that is not known. Leads whoever is restricted to the page about it. */
export const useShouldShowAccountRestrictedCTA = () => {
  const dispatch = useDispatch();
  const { data, error } = useAccountRestrictionsQuery({
    nextFetchPolicy: 'cache-and-network',
    onCompleted: ({ accountRestrictions }) => {
      if (accountRestrictions?.length) dispatch(goToRestrictedView());
    },
  });
  return error || !data ? null : Boolean(data.accountRestrictions?.length);
};
