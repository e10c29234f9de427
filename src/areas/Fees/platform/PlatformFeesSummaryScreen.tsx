/*
 * Loads the platform fees for the account and destinations in the route's parameters, then shows
 * the content, a retry page or a loading page.
 */
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { usePlatformFeesContentQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ErrorBoundaryFallback } from '../schedule/ErrorBoundaryFallback';
import { PlatformFeeSummaryScreen } from './PlatformFeeSummaryScreen';

type Props = ScreenProps<'FundingV3/FeeExplainer/PlatformFeesSummary'>;

export const PlatformFeesSummaryScreen = ({ navigation }: Props) => {
  const { data, loading, refetch } = usePlatformFeesContentQuery({
    variables: {
      accountId: navigation.getParam('accountId') ?? '',
      destinations: navigation.getParam('destinations') ?? [],
    },
    // A deposit may have settled since and changed the fee.
    fetchPolicy: 'cache-and-network',
  });
  // Data is checked before `loading`, because both can be present during a refresh: cached fees
  // then stay on screen instead of giving way to the loading page.
  if (data?.platformFeesContent) return <PlatformFeeSummaryScreen {...data.platformFeesContent} />;
  // Covers a failed request as well as an answer without content.
  if (!loading) return <ErrorBoundaryFallback retry={refetch} />;
  return (
    <VelorBackground>
      <LoadingComponent />
    </VelorBackground>
  );
};
