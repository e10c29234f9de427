/*
 * Draws a strategy's icon in the middle of a coloured circle. A factory wraps an icon component in
 * the circle, once for plain service data and once for typed fragments, so both variants look the
 * same. Props for the icon are taken out, and the rest go to the circle, whose colours are
 * resolved for the current mode.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FragmentType } from '../../graphql/generated/typed';
import type { IconProps } from '../foundations/icons/Glyph';
import { useColorSetting_DEPRECATED } from '../foundations/theme/colors';
import { useTheme } from '../foundations/theme/useTheme';
import { FragmentSduiIcon, type IconFields_Fragment, SduiIcon, type ServerIcon } from './SduiIcon';
import { type ByMode, getColorProps } from './uiColor';

export type ServerColor = ByMode<string> | null;

/** Colour for the theme's mode; transparent if it is missing. */
export const useCircleColor = (color?: ServerColor) => {
  const { mode } = useTheme();
  return color ? getColorProps(color, mode) : 'transparent';
};

type CircleProps = {
  iconBackgroundColor?: ServerColor;
  /** Defaults to the background colour. */
  iconBorderColor?: ServerColor;
  /**
   * Applies to the icon alone; circle and border stay opaque.
   */
  iconOpacity?: number;
  size?: number;
};

/**
 * The border's default applies when the prop is undefined. An explicit null gives a transparent
 * border instead.
 */
const StrategyIconBase = ({
  iconBackgroundColor,
  iconBorderColor = iconBackgroundColor,
  iconOpacity = 1,
  size = 40,
  children,
}: PropsWithChildren<CircleProps>) => {
  const colors = { backgroundColor: useCircleColor(iconBackgroundColor), borderColor: useCircleColor(iconBorderColor) };
  // The radius is half the size, so a circle of 40 gets 20. It is set here because it changes with
  // `size`.
  return (
    <View style={[styles.circle, colors, { width: size, height: size, borderRadius: size / 2 }]}>
      <View style={{ opacity: iconOpacity }}>{children}</View>
    </View>
  );
};

type StrategyIconProps<Icon> = CircleProps & {
  icon: Icon;
  iconColor?: string;
  iconWidth?: number;
  iconHeight?: number;
};

/**
 * Call this at module level. Calling it while rendering would create a new component type each
 * time, and React would remount the icon.
 */
const inCircle = <Icon,>(Picture: ComponentType<IconProps & { icon: Icon }>) =>
  function CircledIcon({ icon, iconColor, iconWidth = 24, iconHeight = 24, ...circle }: StrategyIconProps<Icon>) {
    // The circles are light in both modes.
    const dark = useColorSetting_DEPRECATED('text.primary', 'light');
    // A given `iconColor` wins over the dark default.
    return (
      <StrategyIconBase {...circle}>
        <Picture icon={icon} width={iconWidth} height={iconHeight} fill={iconColor ?? dark} />
      </StrategyIconBase>
    );
  };

/** A strategy's icon in a circle with its group's colour. */
export const StrategyIcon = inCircle<ServerIcon>(SduiIcon);

/** `StrategyIcon` for typed fragment data. */
export const FragmentStrategyIcon = inCircle<FragmentType<typeof IconFields_Fragment>>(FragmentSduiIcon);

const styles = StyleSheet.create({ circle: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' } });
