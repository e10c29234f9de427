import { type ComponentType, memo, type PropsWithChildren, useCallback } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { useThrottle } from './useThrottle';

type OnPress = (event: GestureResponderEvent) => unknown;

interface PressableOpacityProps extends PropsWithChildren<Omit<PressableProps, 'children' | 'disabled' | 'style'>> {
  active?: boolean;
  onPress?: OnPress;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  activeOpacity?: number;
  disabledOpacity?: number;
}

const nothing = () => {};

/** The browser knows no `hitSlop`: a clear child that reaches beyond its parent takes the presses there. */
export const HitArea = ({ hitSlop }: { hitSlop?: Insets }) => {
  if (Platform.OS !== 'web' || !hitSlop) return null;
  const { top = 0, left = 0, bottom = 0, right = 0 } = hitSlop;
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
};

/** The press target under everything that dims while it is pressed. */
export const PressableOpacityV2 = ({
  active = true,
  children,
  onPress,
  hitSlop,
  style,
  pressedOpacity = 0.7,
  activeOpacity = 1,
  disabledOpacity = activeOpacity,
  ...rest
}: PressableOpacityProps) => {
  const press = useThrottle(onPress ?? nothing);
  const styleOf = useCallback(
    ({ pressed }: { pressed: boolean }) => [
      style,
      { opacity: active ? (pressed ? pressedOpacity : activeOpacity) : disabledOpacity },
    ],
    [style, active, pressedOpacity, activeOpacity, disabledOpacity],
  );
  return (
    <Pressable
      role={onPress && 'button'}
      {...rest}
      disabled={!active}
      onPress={press}
      hitSlop={hitSlop}
      style={styleOf}
    >
      <HitArea hitSlop={hitSlop} />
      {children}
    </Pressable>
  );
};

export interface PressTarget {
  onPress?: OnPress;
  containerStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets;
  /** For what shows no text: what the press does. */
  accessibilityLabel?: string;
  /** Has no effect. */
  opacity?: number;
}

/** Makes a component pressable wherever it is given an `onPress`. */
export const VelorPressable = <Props extends object>(
  Component: ComponentType<Props>,
  pressedOpacity = 0.5,
  defaultContainerStyle?: ViewStyle,
) => {
  const OptionallyPressable = ({
    onPress,
    containerStyle = defaultContainerStyle,
    hitSlop,
    accessibilityLabel,
    opacity: _opacity,
    ...rest
  }: Omit<Props, keyof PressTarget> & PressTarget) => {
    const props = rest as unknown as Props;
    if (!onPress) return <Component {...props} {...(accessibilityLabel && { accessibilityLabel })} />;
    return (
      <PressableOpacityV2
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        pressedOpacity={pressedOpacity}
        style={containerStyle}
        hitSlop={hitSlop}
      >
        <Component {...props} isPressable />
      </PressableOpacityV2>
    );
  };
  return memo(OptionallyPressable);
};
