/*
 * Draws several strategy icons as overlapping circles that run diagonally down to the right. The
 * variant fixes the measures, the position in the list gives the offset, and later circles cover
 * earlier ones.
 */
import { StyleSheet, View } from 'react-native';

import type { FragmentType } from '../../graphql/generated/typed';
import { useColor } from '../foundations/theme/colors';
import { FragmentSduiIcon, type IconFields_Fragment } from './SduiIcon';
import { type ServerColor, useCircleColor } from './StrategyIcon';

/** Size of circle and icon, and the offset between circles. */
const variants = {
  extraSmall: { diameter: 24, icon: 8, right: 8, down: 10 },
  small: { diameter: 33, icon: 12, right: 8, down: 15 },
  medium: { diameter: 44, icon: 16, right: 16, down: 16 },
  large: { diameter: 70, icon: 24, right: 30, down: 30 },
};

type StackedStrategyIconsProps = {
  icons: readonly FragmentType<typeof IconFields_Fragment>[];
  variant: keyof typeof variants;
  /**
   * Side of the square that the stack takes up in the layout. It doesn't grow with the number of
   * icons, because the circles are positioned absolutely.
   */
  containerSize?: number;
  iconBackgroundColor?: ServerColor;
  fill?: string;
};

/** Overlapping circles for a combination of strategies. */
export const StackedStrategyIcons = ({
  icons,
  variant,
  containerSize = 40,
  iconBackgroundColor,
  fill = '#000000',
}: StackedStrategyIconsProps) => {
  const { diameter, icon: size, right, down } = variants[variant];
  // The border has the surface's colour, so overlapping circles look separated.
  const colors = { backgroundColor: useCircleColor(iconBackgroundColor), borderColor: useColor('surface.background') };
  return (
    <View style={{ width: containerSize, height: containerSize }}>
      {icons.map((icon, place) => {
        // In `medium`, the first circle starts at 0, 0 and the second at 16, 16.
        const position = { left: place * right, top: place * down, width: diameter, height: diameter };
        // The place is the key because the same icon may occur twice.
        return (
          <View key={place} style={[styles.circle, colors, position]}>
            <FragmentSduiIcon icon={icon} width={size} height={size} fill={fill} />
          </View>
        );
      })}
    </View>
  );
};

/**
 * The radius exceeds half of the largest diameter, 70, so the shape is round in each variant.
 */
const styles = StyleSheet.create({
  circle: { position: 'absolute', borderWidth: 2, borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
});
