import { StyleSheet, View } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import type { LegacyColor } from '../../../../design/foundations/theme/legacyColors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { useStrategyInfoSlimByKey } from '../strategyInfo';

type CircledStrategyIconV2Props = {
  strategyKey: string;
  overrideIconColor?: LegacyColor;
  overrideBorderColor?: LegacyColor;
  size?: number;
};

export const CircledStrategyIconV2 = ({
  strategyKey,
  overrideIconColor = 'primary',
  overrideBorderColor = 'strategy.icon.border',
  size = 40,
}: CircledStrategyIconV2Props) => {
  const { icon } = useStrategyInfoSlimByKey(strategyKey);
  const fill = useColorSetting_DEPRECATED(overrideIconColor);
  const borderColor = useColorSetting_DEPRECATED(overrideBorderColor);
  return (
    <View style={[styles.circle, { borderColor, width: size, height: size, borderRadius: size / 2 }]}>
      {icon && <SduiIcon icon={icon} width={0.6 * size} height={0.6 * size} fill={fill} />}
    </View>
  );
};

const styles = StyleSheet.create({ circle: { borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' } });
