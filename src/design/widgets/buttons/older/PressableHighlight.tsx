import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useThrottle } from '../../../foundations/layout/useThrottle';
import { useColor, useColorSetting_DEPRECATED } from '../../../foundations/theme/colors';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import type { ColorToken } from '../../../foundations/theme/palettes';
import { ButtonBox, type ButtonBoxProps } from '../ButtonBox';

type PressableHighlightProps = Pick<
  ButtonBoxProps,
  'onPress' | 'busy' | 'hitSlop' | 'testID' | 'accessibilityLabel'
> & {
  children?: ReactNode;
  /** Whether it takes presses. */
  active?: boolean;
  /** Was already pressed: ignores further presses. */
  pressed?: boolean;
  /** Background colour. While pressed, the colour with the same name and ".pressed" is used. */
  velorBackground?: LegacyColor;
  /** Background colour while pressed, if it has a different name. */
  pressedBackground?: LegacyColor;
  /** Background colour as a token. Replaces `velorBackground`. */
  vdlBackground?: ColorToken;
  /** False keeps the background while pressed. */
  velorUnderlay?: boolean;
  buttonStyle: StyleProp<ViewStyle>;
  borderRadius?: number;
  marginLeft?: number;
  stretch?: boolean;
};

const ignore = () => {};

/** A pressable area that changes its background while pressed. */
export const PressableHighlight = ({
  active = false,
  pressed = false,
  onPress,
  velorBackground = 'activeButton.background',
  pressedBackground = `${velorBackground}.pressed` as LegacyColor,
  vdlBackground,
  velorUnderlay = false,
  buttonStyle,
  borderRadius = 0,
  marginLeft = 0,
  stretch = false,
  ...props
}: PressableHighlightProps) => {
  const settingColor = useColorSetting_DEPRECATED(velorBackground);
  const tokenColor = useColor(vdlBackground ?? 'transparent');
  const heldColor = useColorSetting_DEPRECATED(velorUnderlay && !pressed ? 'transparent' : pressedBackground);
  return (
    <ButtonBox
      {...props}
      disabled={!active || pressed}
      onPress={useThrottle(onPress ?? ignore)}
      pressedStyle={{ backgroundColor: heldColor }}
      style={[
        buttonStyle,
        { borderRadius: Number(StyleSheet.flatten(buttonStyle)?.borderRadius) || borderRadius },
        { backgroundColor: vdlBackground ? tokenColor : settingColor, marginLeft },
        stretch && styles.stretch,
      ]}
    />
  );
};

const styles = StyleSheet.create({ stretch: { flex: 1 } });
