import { admin } from '../../core/accounts/admin';
import { FullStoryView } from '../../core/analytics/FullStoryView';
import { generalAccountIdSelector } from '../../core/store/accountSelectors';
import { useSelector, useStore } from '../../core/store/hooks';
import { FullScreenError } from '../../design/widgets/error-pages/FullScreenError';
import { useHomeScreenQuery, useIdvRequirementsQuery } from '../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../navigation/useRefreshOnReturn';
import { lazyPart } from '../../platform/lazyPart';
import { BlendedHomeScreen } from './blended/BlendedHomeScreen';
import { HomeScreenSkeleton } from './HomeScreenSkeleton';
import { useRetryWhileFailing } from './useRetryWhileFailing';

const SectionsHomeScreen = lazyPart(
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
  // What a log-in asked for before it was known which account the investor begins with.
  const ofNoAccount = useHomeScreenQuery({
    fetchPolicy: 'cache-only',
    variables: { accountId: '' },
    skip: Boolean(query.data),
  });
  const others = [query.previousData, ofNoAccount.data].map((data) => data?.uiHomeScreen);
  // The blended home is the same for every account: it stands while the answer for this one is awaited.
  const home = query.data?.uiHomeScreen ?? (query.loading ? others.find((other) => other?.fallback) : undefined);
  return { ...query, home };
};

/** Without the list of accounts a new one is missing in all that chooses among them. */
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
  // Loaded for the banners, which tell what is still missing.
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
