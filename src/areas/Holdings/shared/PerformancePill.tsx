import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import type { ColorToken } from '../../../design/foundations/theme/palettes';

export type PerformancePillVariant = 'default' | 'number-up' | 'number-down';

type Look = Record<'background' | 'border' | 'text', ColorToken>;

const looks: Record<PerformancePillVariant, Look> = {
  default: { background: 'surface.background', border: 'surface.divider', text: 'text.primary' },
  'number-up': { background: 'states.successHighlight', border: 'states.successHighlight', text: 'states.success' },
  'number-down': { background: 'states.errorHighlight', border: 'states.errorHighlight', text: 'states.error' },
};

const arrows = { default: null, 'number-up': VelorIcon.ArrowUp, 'number-down': VelorIcon.ArrowDown };

type PerformancePillProps = {
  text: string;
  variant?: PerformancePillVariant;
  size?: 'base' | 'small';
  width?: number;
  displayArrow?: boolean;
};

/** Short text in a pill. It grows only when the text would not fit. */
export const PerformancePill = ({
  text,
  variant = 'default',
  size = 'base',
  width = size === 'base' ? 100 : undefined,
  displayArrow = false,
}: PerformancePillProps) => {
  const look = looks[variant];
  const colors = { backgroundColor: useColor(look.background), borderColor: useColor(look.border) };
  const Arrow = displayArrow && arrows[variant];
  const Label = size === 'base' ? VelorText.SubtitleTwo : VelorText.Caption;
  return (
    <View style={[styles.pill, colors, width ? { minWidth: width } : styles.free]}>
      {Arrow && (
        <>
          <Arrow width={10} height={10} colorSetting={look.text} />
          <Spacer.H spacing={1} />
        </>
      )}
      <Label centered numberOfLines={1} color={look.text} style={styles.figure}>
        {text}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 100,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  free: { paddingHorizontal: 12 },
  figure: { fontVariant: ['tabular-nums'] },
});
