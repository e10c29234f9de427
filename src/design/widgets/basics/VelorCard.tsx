import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { touches } from '../../foundations/layout/touches';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';

type VelorCardContainerProps = {
  children?: ReactNode;
  variant?: 'shadowed' | 'bordered' | 'none';
  backgroundColorSetting?: LegacyColor;
  backgroundColorOverride?: string;
  borderColorOverride?: string;
  borderRadius?: number;
  /** Style of the content's container. */
  containerStyle?: StyleProp<ViewStyle>;
};

const VelorCardContainer = ({
  children,
  variant = 'shadowed',
  backgroundColorSetting = 'VelorCard.background',
  backgroundColorOverride,
  borderColorOverride,
  borderRadius = 3,
  containerStyle,
}: VelorCardContainerProps) => {
  const settingColor = useColorSetting_DEPRECATED(backgroundColorSetting);
  const borderColor = useColorSetting_DEPRECATED('VelorCard.borderV2');
  const edges: Record<string, ViewStyle> = {
    shadowed: styles.shadowed,
    none: {},
    bordered: { borderWidth: 1, borderColor: borderColorOverride ?? borderColor },
  };
  return (
    <View style={[styles.roomForShadow, touches.content]}>
      <View style={[edges[variant], { backgroundColor: backgroundColorOverride ?? settingColor, borderRadius }]}>
        <View style={[styles.content, { borderRadius }, containerStyle]}>{children}</View>
      </View>
    </View>
  );
};

export const VelorCard = { Container: VelorCardContainer };

const styles = StyleSheet.create({
  roomForShadow: { padding: 20, margin: -20, flex: 1 },
  shadowed: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
  content: { overflow: 'hidden' },
});
