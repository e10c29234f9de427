import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { Badge } from '../../design/widgets/badges/Badge';
import type { TabName } from '../area';
import { useTabBadges } from './useTabBadges';

const looks: Record<TabName, { caption: string; Glyph: (typeof VelorIcon)['Home'] }> = {
  Home: { caption: 'Home', Glyph: VelorIcon.Home },
  Inbox: { caption: 'Inbox', Glyph: VelorIcon.Inbox },
  Add: { caption: 'Transfer', Glyph: VelorIcon.Transfer },
  Rewards: { caption: 'Rewards', Glyph: VelorIcon.Rewards },
  Account: { caption: 'Account', Glyph: VelorIcon.Account },
};

export const NavTabIcon = ({ focused, iconName }: { focused: boolean; iconName: TabName }) => {
  const token = focused ? 'text.primary' : 'text.tertiary';
  const fill = useColor(token);
  const { caption, Glyph } = looks[iconName];
  const hasBadge = useTabBadges(iconName).length > 0;
  return (
    <View style={styles.cell}>
      {hasBadge && <Badge style={styles.badge} />}
      <View style={styles.glyph}>
        <Glyph width={24} height={24} fill={fill} />
      </View>
      <VelorText.NavRoobert color={token} centered style={styles.caption}>
        {caption}
      </VelorText.NavRoobert>
    </View>
  );
};

const styles = StyleSheet.create({
  // Limited to the width on large phones: on tablets the dot would be far from its icon.
  cell: { flex: 1, width: '100%', maxWidth: 86, alignSelf: 'center', justifyContent: 'flex-end' },
  glyph: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  caption: { width: '100%' },
  badge: { position: 'absolute', top: 4, right: 4 },
});
