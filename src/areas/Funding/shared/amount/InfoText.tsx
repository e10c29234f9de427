import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import { IRAContributionDrawer, YieldEstimateDrawer } from './InfoDrawers';
import type { InfoMessage } from './rules';

/** Message under an amount, with a tooltip. */
export const InfoText = ({ value, color, tooltipKey, tooltipText }: InfoMessage) => {
  const { isOpen, toggle } = useToggle();
  const fill = useColor(color);
  // A press on "Continue" asks about selling everything.
  const isExplained = tooltipKey && tooltipKey !== 'liquidate-all';
  return (
    <View style={styles.row}>
      <VelorText.Caption centered color={color}>
        {value}
      </VelorText.Caption>
      {isExplained && (
        <PressableOpacityV2
          onPress={toggle}
          hitSlop={{ top: 10, bottom: 10, left: 10, right: 20 }}
          aria-label="More information"
          style={styles.icon}
        >
          <VelorIcon.InformationCircle width={13} height={13} fill={fill} />
        </PressableOpacityV2>
      )}
      {tooltipKey === 'ira-contribution-limit' && <IRAContributionDrawer show={isOpen} onDismiss={toggle} />}
      {tooltipKey === 'yield-estimate-disclaimer' && (
        <YieldEstimateDrawer show={isOpen} onDismiss={toggle} disclaimerText={tooltipText} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginLeft: 4 },
});
