import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import type { ColorToken } from '../../../../design/foundations/theme/palettes';
import type { RecentActivityFragment } from '../../../../graphql/generated/operations';
import { RecentActivityItemStatus } from '../../../../graphql/generated/schema';
import { useNavToActivity } from './useNavToActivity';

const icons: Record<RecentActivityItemStatus, (typeof VelorIcon)['Close']> = {
  [RecentActivityItemStatus.Issue]: VelorIcon.AlertTriangle,
  [RecentActivityItemStatus.Pending]: VelorIcon.PendingTransaction,
  [RecentActivityItemStatus.Canceled]: VelorIcon.Close,
  [RecentActivityItemStatus.Completed]: VelorIcon.CheckmarkCircle,
  [RecentActivityItemStatus.Upcoming]: VelorIcon.Recurring,
};

export const RecentActivityIcon = ({ text, color }: { text: string; color?: ColorToken }) => {
  if (!Object.hasOwn(icons, text)) return null;
  const StatusIcon = icons[text as RecentActivityItemStatus];
  return <StatusIcon width={14} height={14} colorSetting={color} />;
};

/** Status text sent by the service, highlighted for issues. */
const StatusPill = ({ text }: { text: string }) => {
  const isIssue = text === RecentActivityItemStatus.Issue;
  const color = isIssue ? 'text.issue' : 'text.secondary';
  const backgroundColor = useColor(isIssue ? 'states.warning' : 'surface.divider');
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <RecentActivityIcon text={text} color={color} />
      <VelorText.Caption color={color}>{text}</VelorText.Caption>
    </View>
  );
};

/** Row of one transfer. It opens the receipt. */
export const RecentActivityRow = ({ accountId, item }: { accountId: string; item: RecentActivityFragment }) => {
  const open = useNavToActivity(accountId, 'recent-activity');
  const status = item.tag?.text;
  return (
    <PressableOpacityV2 onPress={() => open(item)} style={styles.row}>
      <View style={styles.texts}>
        <VelorText.BodyTwo>{item.header}</VelorText.BodyTwo>
        <VelorText.Caption color="text.secondary">{item.subheader}</VelorText.Caption>
      </View>
      {status && <StatusPill text={status} />}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 100,
  },
});
