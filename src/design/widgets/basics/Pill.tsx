import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';

type PillProps = {
  text: string;
  backgroundColor?: LegacyColor;
  overrideBackgroundColor?: string;
  textColor?: LegacyColor;
  overrideColor?: string;
  rounded?: boolean;
  width?: number;
  height?: number;
};

const PlainPill = ({
  text,
  backgroundColor = 'pill.background',
  overrideBackgroundColor,
  textColor = 'pill.text',
  overrideColor,
  rounded = false,
  width,
  height,
}: PillProps) => {
  const settingColor = useColorSetting_DEPRECATED(backgroundColor);
  const fill = { backgroundColor: overrideBackgroundColor ?? settingColor, borderRadius: rounded ? 20 : 3 };
  return (
    <View style={[styles.pill, fill, { width, height }]}>
      <VelorText.SubtitleTwo velorColor_DEPRECATED_PREFER_color={textColor} overrideColor={overrideColor}>
        {text}
      </VelorText.SubtitleTwo>
    </View>
  );
};

const PillRow = ({ children }: { children?: ReactNode }) => (
  <View style={styles.row}>{Children.toArray(children)}</View>
);

const StrategyPill = ({ text }: { text: string }) => (
  <PlainPill text={text} backgroundColor="strategy.pill.base.background" textColor="strategy.pill.base.text" />
);

export const Pill = Object.assign(PlainPill, { Row: PillRow, Strategy: StrategyPill });

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 6, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 12 },
});
