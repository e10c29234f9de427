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
  /** Takes presses. */
  active?: boolean;
  /** Was pressed already: takes no further press. */
  pressed?: boolean;
  /** Idle background; the colour under a finger has the same name with ".pressed" added. */
  velorBackground?: LegacyColor;
  /** The colour under the finger, by another name. */
  heldBackground?: LegacyColor;
  /** Idle background by token, in place of the setting. */
  vdlBackground?: ColorToken;
  /** No colour under the finger. */
  velorUnderlay?: boolean;
  buttonStyle: StyleProp<ViewStyle>;
  borderRadius?: number;
  marginLeft?: number;
  stretch?: boolean;
};

const ignore = () => {};

/** A press surface that changes its background while a finger holds it. */
export const PressableHighlight = ({
  active = false,
  pressed = false,
  onPress,
  velorBackground = 'activeButton.background',
  heldBackground = `${velorBackground}.pressed` as LegacyColor,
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
  const heldColor = useColorSetting_DEPRECATED(velorUnderlay && !pressed ? 'transparent' : heldBackground);
  return (
    <ButtonBox
      {...props}
      disabled={!active || pressed}
      onPress={useThrottle(onPress ?? ignore)}
      heldStyle={{ backgroundColor: heldColor }}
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
