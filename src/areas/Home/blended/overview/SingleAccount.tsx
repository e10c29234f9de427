/*
 * Shows a lone account without a list around it: recent activity first, strategies below. Core
 * data, performance and transfer activity are read separately. The strategies wait for core data
 * and activity behind a skeleton, while the performance may arrive after the list has been drawn.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useAnimatedArrival } from '../../../../design/widgets/animations/useAnimatedArrival';
import {
  BlendedHomeAccountViewCoreDocument,
  BlendedHomeAccountViewPerformanceDocument,
} from '../../../../graphql/generated/typed/graphql';
import { useQuery } from '../../../../graphql/hooks';
import { RecentActivitySection } from '../../../Activity/shared/recentActivity/RecentActivitySection';
import { useRecentTransferActivity } from '../../../Activity/shared/recentActivity/useRecentTransferActivity';
import { BlendedHomeAccountViewAssetsList } from '../../account/assets/BlendedHomeAccountViewAssetsList';
import { AssetsListSkeleton } from '../../account/assets/skeletons';
import type { SingleAccountProps } from './SingleAccountPlaceholder';

const Strategies = ({ accountId, fundedPerGroup }: SingleAccountProps) => {
  const core = useQuery(BlendedHomeAccountViewCoreDocument, {
    variables: { accountId, accountCapitalOptions: { includeUnfundedStrategies: false } },
  });
  const performance = useQuery(BlendedHomeAccountViewPerformanceDocument, { variables: { accountId } });
  // The activity sets the gap above the strategies: 3 below an activity section, 5 without one,
  // the same values as in the placeholder, so the swap doesn't move the list. While it is loading
  // the skeleton stays, or the list could be drawn and then pushed down.
  const { shouldShow: isBelowActivity, isLoading: isActivityMissing } = useRecentTransferActivity({ accountId });
  // The condition holds once core data is there and no request for it is running. The call stands
  // before the early returns to keep the order of hooks.
  useAnimatedArrival(Boolean(core.data) && !core.loading);

  // The request has ended without data, so the section goes away instead of leaving its skeleton
  // up for good.
  if (!core.data && !core.loading) return null;
  // A failed performance request hides the strategies even when core data is there. If performance
  // data is present despite the error, the list stays.
  if (performance.error && !performance.data) return null;
  return (
    <>
      <Spacer.V spacing={isBelowActivity ? 3 : 5} />
      {core.data && !isActivityMissing ? (
        <BlendedHomeAccountViewAssetsList
          coreQuery={core.data}
          performanceQuery={performance.data}
          disableFirstDivider
        />
      ) : (
        <AssetsListSkeleton strategiesPerGroup={fundedPerGroup} />
      )}
    </>
  );
};

/** Recent activity and strategies of the investor's only account. */
export const SingleAccount = (account: SingleAccountProps) => (
  <>
    <RecentActivitySection accountId={account.accountId} />
    <Strategies {...account} />
  </>
);
