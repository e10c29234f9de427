import { Fragment, memo, type PropsWithChildren, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { admin } from '../../../../core/accounts/admin';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { dateFormat } from '../../../../core/format/dateFormat';
import { newYorkDay } from '../../../../core/format/newYorkDay';
import { getPublicAWSUrl } from '../../../../core/rest/contentUrls';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../../design/server/RemoteSvg';
import { FragmentSduiIcon } from '../../../../design/server/SduiIcon';
import { FadingContainer } from '../../../../design/widgets/animations/FadingContainer';
import { TranslatingContainer } from '../../../../design/widgets/animations/TranslatingContainer';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../../design/widgets/loading/LoadingPart';
import { RolloverCta } from '../../../../graphql/generated/schema';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import type { ActivityList_FragmentFragment } from '../../../../graphql/generated/typed/graphql';
import { type FundingStart, openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { isSupportedActivityType } from './supportedTypes';
import { useHandleActivityDetail } from './useHandleActivityDetail';

export const ActivityList_Fragment = graphql(`
  fragment ActivityList_Fragment on UserActivity {
    __typename
    activityId
    title
    externalActivityCategory
    internalActivityType
    lastUpdated
    accountId
    activityAccountType {
      displayName
      accountType
    }
    activityIcon {
      ...IconFields_Fragment
    }
    showNotification
    ... on RolloverUserActivity {
      rolloverCta
    }
    ... on AccountActionUserActivity {
      accountActionType
    }
    ... on YieldboxTransactionUserActivity {
      movementId
    }
  }
`);

export type UserActivity = ActivityList_FragmentFragment;

type Variant = 'full' | 'strategy';

/** Button to invest the money of a rollover that has arrived. */
const InvestButton = ({ activity }: { activity: UserActivity }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  if (activity.__typename !== 'RolloverUserActivity' || activity.rolloverCta !== RolloverCta.INVEST) return null;
  const { activityId, accountId, activityAccountType } = activity;
  const invest = () => {
    void trackEvent('activity-center-invest-upcoming-rollover—-tap', { activityId });
    void dispatch(
      openFundingFlow('default-funding-flow', {
        accountId,
        accountType: (activityAccountType?.accountType ?? undefined) as FundingStart['accountType'],
        rollover: { userRolloverId: activityId ?? undefined },
        sourceType: 'cash',
        ira: { fundingType: 'cash' },
      }),
    );
  };
  return (
    <View style={styles.invest}>
      <VDLButton variant="primary" text="Invest" onPress={invest} />
    </View>
  );
};

type ItemProps = { activity: UserActivity; showBottomBorder: boolean; variant: Variant };

const ActivityListItem = memo(({ activity, showBottomBorder, variant }: ItemProps) => {
  const open = useHandleActivityDetail(activity);
  const borderColor = useColor('surface.divider');
  const isFull = variant === 'full';
  const size = isFull ? 32 : 24;
  const hasSeveralAccounts = useSelector((state) => admin.selectActiveAccounts(state).length > 1);
  const account = (isFull || hasSeveralAccounts) && activity.activityAccountType?.displayName;
  const { lastUpdated } = activity;
  const caption = [lastUpdated && dateFormat.shortDate(newYorkDay(lastUpdated)), account].filter(Boolean).join(' • ');
  return (
    <View style={[styles.item, isFull && styles.inset, showBottomBorder && { borderBottomWidth: 1, borderColor }]}>
      <PressableOpacityV2 onPress={open} style={styles.row}>
        <View style={[styles.circle, { borderColor, width: size, height: size }]}>
          {activity.activityIcon && <FragmentSduiIcon icon={activity.activityIcon} width={22} height={22} />}
        </View>
        <View style={styles.texts}>
          <VelorText.BodyOne numberOfLines={3}>{activity.title}</VelorText.BodyOne>
          {caption && <VelorText.Caption color="text.tertiary">{caption}</VelorText.Caption>}
        </View>
      </PressableOpacityV2>
      {/* Beside the row, not in it: readers reach no button inside another. */}
      <InvestButton activity={activity} />
    </View>
  );
});

const ROW_DELAY = 150;

/** Rows slide in one after another. Rows reached by scrolling appear at once. */
const SlideIn = ({ index, children }: PropsWithChildren<{ index: number }>) =>
  index < FIRST_ROWS ? (
    <TranslatingContainer animate instant={false} fromValue={-25} toValue={0}>
      <FadingContainer animate instant={false} delay={index * ROW_DELAY}>
        {children}
      </FadingContainer>
    </TranslatingContainer>
  ) : (
    children
  );

/** Number of rows on a tall screen. */
const FIRST_ROWS = 12;

const SkeletonActivityListItem = () => {
  const borderColor = useColor('surface.divider');
  return (
    <View style={[styles.item, styles.row, { borderBottomWidth: 1, borderColor }]}>
      <LoaderBox
        animated
        style={[styles.circle, styles.loadingCircle, { backgroundColor: borderColor, borderColor }]}
      />
      <View style={[styles.texts, styles.loadingTexts]}>
        <LoaderBox animated style={styles.loadingTitle} />
        <LoaderBox animated style={styles.loadingDate} />
      </View>
    </View>
  );
};

export const SkeletonActivityList = () => (
  <LoadingPart>
    {Array.from({ length: 8 }, (_, index) => (
      <SkeletonActivityListItem key={index} />
    ))}
  </LoadingPart>
);

export const EmptyActivityList = () => (
  <View style={styles.empty}>
    <RemoteSvg uri={getPublicAWSUrl('ac_empty.svg')} width={48} height={48} />
    <Spacer.V spacing={4} />
    <VelorText.BodyOne centered>We couldn&apos;t find any activity.</VelorText.BodyOne>
    <VelorText.BodyOne centered>Try changing your filters.</VelorText.BodyOne>
  </View>
);

type ActivityListProps = {
  activitiesFragment?: readonly FragmentType<typeof ActivityList_Fragment>[] | null;
  /** Shown above the rows. With it, the rows slide in one after another. */
  ScheduledEntrypoint?: ReactElement;
  /** "strategy" is narrower and doesn't scroll by itself. */
  variant?: Variant;
};

/** List of the investor's activity. Each row opens its details. */
export const ActivityList = ({ activitiesFragment, ScheduledEntrypoint, variant = 'full' }: ActivityListProps) => {
  const activities = (activitiesFragment ?? [])
    .map((activity) => getFragmentData(ActivityList_Fragment, activity))
    .filter((activity) => isSupportedActivityType(activity.__typename));
  if (!activities.length) return <EmptyActivityList />;

  const renderActivity = (activity: UserActivity, index: number) => (
    <ActivityListItem activity={activity} showBottomBorder={index < activities.length - 1} variant={variant} />
  );
  if (variant === 'strategy')
    return activities.map((activity, index) => (
      <Fragment key={`${activity.__typename}:${activity.activityId}`}>{renderActivity(activity, index)}</Fragment>
    ));
  return (
    <FlatList
      data={activities}
      keyExtractor={({ __typename, activityId }) => `${__typename}:${activityId}`}
      ListHeaderComponent={ScheduledEntrypoint}
      initialNumToRender={FIRST_ROWS}
      // Two screenfuls on either side.
      windowSize={5}
      renderItem={({ item, index }) =>
        ScheduledEntrypoint ? (
          <SlideIn index={index}>{renderActivity(item, index)}</SlideIn>
        ) : (
          renderActivity(item, index)
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  item: { paddingVertical: 24 },
  inset: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 20 },
  circle: { borderWidth: 1, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  invest: { flexDirection: 'row', marginLeft: 52, marginTop: 16, marginBottom: 10 },
  loadingCircle: { width: 32, height: 32 },
  loadingTexts: { gap: 4 },
  loadingTitle: { width: 265, maxWidth: '100%', height: 22 },
  loadingDate: { width: 139, height: 17 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 40 },
});
