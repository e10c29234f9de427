/*
 * Lists up to six interest and dividend activities, narrowed to one account type if one is given.
 * One set of filters feeds both the query and the full activity page, so View All opens the same
 * selection without the row limit. The query's state decides what is drawn, checked in this order:
 * skeleton, failure with a retry, empty list, rows.
 */
import { useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { ExternalActivityCategory } from '../../../graphql/generated/schema';
import { ActivityFailure } from '../../Activity/shared/activityCenter/ActivityFailure';
import {
  ActivityList,
  EmptyActivityList,
  SkeletonActivityList,
} from '../../Activity/shared/activityCenter/ActivityList';
import type { ActivityArgumentFilters } from '../../Activity/shared/activityCenter/filters';
import { useActivityCenter } from '../../Activity/shared/activityCenter/useActivityCenter';

const MAX_ROWS = 6;

/** Latest earnings on cash in accounts of one type, with a link to all of them. */
export const YieldboxActivitySection = ({ accountType }: { accountType?: string }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  // State without a setter keeps one filter object for the life of the section. The account type
  // is read at the first render only, which is why the screen waits for the account query before
  // it mounts this section. Without a type, the spread adds no account filter.
  const [initialFilters] = useState<ActivityArgumentFilters>({
    externalActivityCategoryFilter: { filter: [ExternalActivityCategory.INTEREST_DIVIDEND] },
    ...(accountType && { accountTypeFilter: { filter: [accountType] } }),
    movementStrategyKeyFilter: [{ movementStrategyKeys: ['velor-treasury', 'cash'] }],
  });
  const { activityCenterData, activityCenterLoading, refetchActivityCenter } = useActivityCenter('all', {
    ...initialFilters,
    limit: MAX_ROWS,
  });
  const viewAll = () => {
    void trackEvent('yieldbox-activity-section-view-all--tap');
    dispatch(goto('ActivityCenter', { initialFilters }));
  };

  // Undefined counts as no answer: still loading, or failed once loading has ended. Null is
  // treated as an answer and goes on to the empty list below.
  if (activityCenterData === undefined) {
    if (activityCenterLoading) return <SkeletonActivityList />;
    return (
      <>
        <VelorText.Heading3>Activity</VelorText.Heading3>
        <ActivityFailure retry={() => void logFailure(refetchActivityCenter(), 'Activity is still missing')} />
      </>
    );
  }
  if (!activityCenterData || activityCenterData.activities?.length === 0) return <EmptyActivityList />;
  return (
    <>
      <Row.SpaceBetween>
        <VelorText.Heading3>Activity</VelorText.Heading3>
        <PressableOpacityV2 onPress={viewAll} hitSlop={20}>
          <VelorText.Button>View All</VelorText.Button>
        </PressableOpacityV2>
      </Row.SpaceBetween>
      <ActivityList activitiesFragment={activityCenterData.activities} variant="strategy" />
    </>
  );
};
