/*
 * Puts a bell button in the header that opens the activity center and carries a dot while the
 * server reports news. The query result drives both the dot and the accessibility label, so the
 * news is also announced to people who can't see the dot. The query's refetch is passed to
 * useRefreshOnReturn.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { goto } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { useColor } from '../../../../design/foundations/theme/colors';
import { AppBarPill } from '../../../../design/widgets/app-bar/AppBarPill';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { useRefreshOnReturn } from '../../../../navigation/useRefreshOnReturn';

export const ActivityCenterNotification_Query = graphql(`
  query AcitivityCenterNotification_Query($args: ActivityCenterInput) {
    activityCenterNotification(args: $args) {
      showNotification
    }
  }
`);

const UnreadDot = () => <View style={[styles.dot, { backgroundColor: useColor('icon.accent') }]} />;

/** Button to the activity center, with a dot while it has news. */
const ActivityCenterEntrypoint = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  // With cache-and-network a cached answer shows at once and a request still goes out, so an old
  // dot may be drawn briefly and then corrected by the reply.
  const { data, refetch } = useQuery(ActivityCenterNotification_Query, { fetchPolicy: 'cache-and-network' });
  useRefreshOnReturn(refetch);
  // False while nothing has loaded and when a field is null, so the dot appears only on an
  // explicit true.
  const hasNews = data?.activityCenterNotification?.showNotification ?? false;
  // The event is started but not awaited, so navigation doesn't wait for tracking.
  const open = () => {
    void trackEvent('activity-center-entry-button-pressed--tap');
    dispatch(goto('ActivityCenter', {}));
  };
  return (
    <AppBarPill
      onPress={open}
      accessibilityLabel={hasNews ? 'Activity, with news' : 'Activity'}
      IconLeft={hasNews ? <UnreadDot /> : undefined}
      IconRight={<VelorIcon.ActivityBell width={24} height={24} colorSetting="text.secondary" />}
    />
  );
};

export default ActivityCenterEntrypoint;

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4, marginRight: 6 } });
