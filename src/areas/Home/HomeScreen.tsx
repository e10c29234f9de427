import { admin } from '../../core/accounts/admin';
import { FullStoryView } from '../../core/analytics/FullStoryView';
import { generalAccountIdSelector } from '../../core/store/accountSelectors';
import { useSelector, useStore } from '../../core/store/hooks';
import { FullScreenError } from '../../design/widgets/error-pages/FullScreenError';
import { useHomeScreenQuery, useIdvRequirementsQuery } from '../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../navigation/useRefreshOnReturn';
import { lazyComponent } from '../../utils/lazyComponent';
import { BlendedHomeScreen } from './blended/BlendedHomeScreen';
import { HomeScreenSkeleton } from './HomeScreenSkeleton';
import { useRetryWhileFailing } from './useRetryWhileFailing';

const SectionsHomeScreen = lazyComponent(
  () => import('./sections/SectionsHomeScreen'),
  'SectionsHomeScreen',
  <HomeScreenSkeleton />,
);

const noAnswer = {
  name: 'Unexpected error',
  message: 'We encountered an unexpected error. Please try again and contact support if the error persists.',
};

const useHomeAnswer = (accountId: string) => {
  const query = useHomeScreenQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    variables: { accountId },
  });
  // The log-in requested the home before the investor's account was known.
  const ofNoAccount = useHomeScreenQuery({
    fetchPolicy: 'cache-only',
    variables: { accountId: '' },
    skip: Boolean(query.data),
  });
  const others = [query.previousData, ofNoAccount.data].map((data) => data?.uiHomeScreen);
  // The blended home is the same for every account: keep it while the request for this one is pending.
  const home = query.data?.uiHomeScreen ?? (query.loading ? others.find((other) => other?.fallback) : undefined);
  return { ...query, home };
};

/** Fetches the list of accounts if it never loaded: every account picker needs it. */
const useMissingAccounts = () => {
  const { dispatch, getState } = useStore();
  useRefreshOnReturn(() => {
    const isAnswered = admin.getState('areAccountsKnown', getState()) || admin.inFlight(getState(), 'accounts');
    return isAnswered ? undefined : dispatch(admin.fetchAccounts());
  });
};

/** The page of the tab "Home": the service decides which of the homes the investor gets. */
export const HomeScreenV2 = () => {
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  const { home, error, loading, refetch } = useHomeAnswer(accountId);
  useMissingAccounts();
  // Loads the identity requirements that the banners read.
  useIdvRequirementsQuery();
  useRetryWhileFailing(Boolean(error) || !(home || loading), refetch);

  if (!home) {
    if (loading) return <HomeScreenSkeleton />;
    return <FullScreenError error={error ?? noAnswer} refetch={refetch} />;
  }
  return (
    <FullStoryView name="HomeV2" fillParent>
      {home.fallback ? (
        <BlendedHomeScreen />
      ) : (
        <SectionsHomeScreen home={home} accountId={accountId} refetch={refetch} />
      )}
    </FullStoryView>
  );
};
