/*
 * Draws a row with the number of scheduled activities that opens their page when pressed. It takes
 * the count from its caller and loads nothing itself.
 */
import { StyleSheet } from 'react-native';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';

/** Button to the scheduled activity, if there is any. */
export const ScheduledActivityCenterListEntrypoint = ({ numActivities = 0 }: { numActivities?: number }) => {
  const dispatch = useDispatch();
  const borderColor = useColor('surface.divider');
  // Comes after the hooks, because React needs the same hooks on each render even when nothing is
  // drawn. A count that is still undefined has become 0 by default, so the row stays away until
  // the number is known.
  if (numActivities === 0) return null;
  return (
    <PressableOpacityV2
      onPress={() => dispatch(goto('ActivityCenter/ScheduledActivities'))}
      style={[styles.row, { borderColor }]}
    >
      <VelorText.BodyOne style={styles.title}>Scheduled</VelorText.BodyOne>
      <VelorText.BodyTwo color="text.secondary">{numActivities}</VelorText.BodyTwo>
      <VelorIcon.ChevronRight />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 24,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
});
