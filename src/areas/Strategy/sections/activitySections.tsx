/*
 * Draws three sections of the strategy screen: the deadline for withdrawals, recent transfers and
 * the latest activity. The withdrawals section works from its service fields alone, while the
 * other two take the strategy from the screen context and load their own data through hooks. Those
 * two return null when there is nothing to show, so that their spacing or separator goes away with
 * them. The activity section uses one set of filters twice: for its own shortened list, and for
 * the full screen behind "View All".
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { dateFormat } from '../../../core/format/dateFormat';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type {
  UiStrategySectionActivityCenterFieldsFragment,
  UiStrategySectionWithdrawalsFieldsFragment,
} from '../../../graphql/generated/operations';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { ActivityFailure } from '../../Activity/shared/activityCenter/ActivityFailure';
import { ActivityList, SkeletonActivityList } from '../../Activity/shared/activityCenter/ActivityList';
import type { ActivityArgumentFilters } from '../../Activity/shared/activityCenter/filters';
import { useActivityCenter } from '../../Activity/shared/activityCenter/useActivityCenter';
import { RecentActivitySection } from '../../Activity/shared/recentActivity/RecentActivitySection';
import { useRecentTransferActivity } from '../../Activity/shared/recentActivity/useRecentTransferActivity';
import { useGoToWithdraw } from '../../Withdrawals/shared/goToWithdraw';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';

/** Deadline for the next withdrawal request, with a link to the withdrawal flow. */
export const UiStrategySectionWithdrawals = ({
  section: { title, copy, nextWithdrawalDate },
}: {
  section: UiStrategySectionWithdrawalsFieldsFragment;
}) => {
  // Wrapped in an arrow function below, so that the press event isn't passed on as an argument.
  const goToWithdraw = useGoToWithdraw();
  // A falsy result removes the whole deadline row, label included. For example, "2025-03-09"
  // becomes "Mar. 9, 2025", while text that isn't a date, such as "soon", leaves the box with its
  // title and copy.
  const deadline = dateFormat.monthDayYear(nextWithdrawalDate);
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <PressableOpacityV2 onPress={() => goToWithdraw()}>
        <BorderedBox style={styles.withdrawals}>
          <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
          {copy ? (
            <Markdown isMobile baseTextComponent={VelorText.BodyTwo} style={styles.copy}>
              {copy}
            </Markdown>
          ) : null}
          {deadline ? (
            <Row.SpaceBetween style={styles.next}>
              <VelorText.BodyOne>Next request deadline</VelorText.BodyOne>
              <VelorText.BodyOne color="text.secondary" style={styles.deadline}>
                {deadline}
              </VelorText.BodyOne>
            </Row.SpaceBetween>
          ) : null}
        </BorderedBox>
      </PressableOpacityV2>
    </VelorPadded>
  );
};

/** Latest transfers into and out of the strategy. Takes no space without any. */
export const UiStrategySectionRecentActivity = () => {
  const { accountId, strategyKey } = useStrategyScreenContext();
  // Asked here and not left to the section below, because the spacers around that section would
  // otherwise still take up room on an empty page.
  const { shouldShow } = useRecentTransferActivity({ accountId, strategyKey });
  if (!shouldShow) return null;
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        <Spacer.V spacing={6} />
        <RecentActivitySection accountId={accountId} strategyKey={strategyKey} />
      </VelorPadded>
      <Spacer.V spacing={7} />
    </>
  );
};

type ActivityCenterProps = {
  section: UiStrategySectionActivityCenterFieldsFragment;
  /**
   * Handed on unchanged to the separator container, which is rendered here so that a hidden
   * section leaves no separator behind.
   */
  sectionContainerProps: SectionContainerProps;
};

/** Latest activity in the strategy, with a link to all of it. */
export const UiStrategySectionActivityCenter = ({ section, sectionContainerProps }: ActivityCenterProps) => {
  const { title, accountType, externalActivityCategories, limit } = section;
  const { strategyKey } = useStrategyScreenContext();
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  // State without a setter: the filters are built on the first render and keep their identity
  // after that, so a later change of section or strategy has no effect until the component mounts
  // again. Null categories are dropped, and missing ones give an empty filter list. Without an
  // account type its key is left out altogether, not set to an empty filter.
  const [initialFilters] = useState<ActivityArgumentFilters>({
    externalActivityCategoryFilter: { filter: (externalActivityCategories ?? []).filter((entry) => entry !== null) },
    ...(accountType && { accountTypeFilter: { filter: [accountType] } }),
    movementStrategyKeyFilter: [{ movementStrategyKeys: [strategyKey] }],
  });
  // The limit is added here and not to initialFilters, so a section with limit 1 shows one entry
  // while "View All" opens the list without that limit. A null limit is turned into undefined.
  const activity = useActivityCenter('all', { ...initialFilters, limit: limit ?? undefined });
  const { activityCenterData, activityCenterLoading, activityCenterFailure, refetchActivityCenter } = activity;
  // Tracking isn't awaited, so navigation starts without waiting for it.
  const viewAll = () => {
    void trackEvent('strategy-page-activity-center-section-view-all--tap');
    dispatch(goto('ActivityCenter', { initialFilters }));
  };
  // Hides the section on null data or an empty list. Undefined data matches neither test and goes
  // on to the skeleton or the failure message below; a looser check such as !activityCenterData
  // would hide both of them.
  if (activityCenterData === null || activityCenterData?.activities?.length === 0) return null;
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      <VelorPadded horizontalOnly useFlex={false}>
        {activityCenterLoading ? (
          <SkeletonActivityList />
        ) : (
          <>
            <Row.SpaceBetween>
              <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
              <PressableOpacityV2 onPress={viewAll} hitSlop={20}>
                <VelorText.Button>View All</VelorText.Button>
              </PressableOpacityV2>
            </Row.SpaceBetween>
            {activityCenterFailure ? (
              <ActivityFailure retry={() => void logFailure(refetchActivityCenter(), 'Activity is still missing')} />
            ) : (
              <ActivityList activitiesFragment={activityCenterData?.activities} variant="strategy" />
            )}
          </>
        )}
      </VelorPadded>
    </SectionSeparatorContainer>
  );
};

const styles = StyleSheet.create({
  withdrawals: { padding: 16, gap: 12 },
  // Removes the paragraph gap at the end of the Markdown text.
  copy: { marginBottom: -16 },
  next: { gap: 12 },
  deadline: { flexShrink: 0 },
});
