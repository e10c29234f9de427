import { type ComponentRef, type ComponentType, memo, type PropsWithChildren, type Ref, useCallback } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  type KeyDownEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { useThrottle } from './useThrottle';

/** Extends the pressable area beyond the edges, by one value or one per side. */
export type HitSlop = Insets | number;

type OnPress = (event: GestureResponderEvent) => unknown;

interface PressableOpacityProps extends PropsWithChildren<Omit<PressableProps, 'children' | 'disabled' | 'style'>> {
  ref?: Ref<ComponentRef<typeof View>>;
  active?: boolean;
  onPress?: OnPress;
  hitSlop?: HitSlop;
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
  activeOpacity?: number;
  disabledOpacity?: number;
}

const nothing = () => {};

// Phones clip the touch area to the parent. Browsers don't, so a larger one would cover neighbours.
const maxHitSlop = 15;

/** Replaces `hitSlop` in browsers, which don't support it: a transparent child extends beyond its parent. */
export const HitArea = ({ hitSlop }: { hitSlop?: HitSlop }) => {
  if (Platform.OS !== 'web' || !hitSlop) return null;
  const inset = (side: keyof Insets) =>
    -Math.min((typeof hitSlop === 'number' ? hitSlop : hitSlop[side]) ?? 0, maxHitSlop);
  return (
    <View
      style={{
        position: 'absolute',
        top: inset('top'),
        left: inset('left'),
        bottom: inset('bottom'),
        right: inset('right'),
      }}
    />
  );
};

const choices: unknown[] = ['checkbox', 'radio', 'switch', 'tab'];

/** In the browser the space bar presses buttons by default, but not checkboxes or options. */
const pressWithSpace = (role: unknown, press: (event: never) => void) =>
  Platform.OS === 'web' &&
  choices.includes(role) && {
    onKeyDown: (event: KeyDownEvent) => {
      if (event.nativeEvent.key !== ' ') return;
      event.preventDefault();
      press(event as never);
    },
  };

/** Base component for anything that fades while pressed. */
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
      {...(active && pressWithSpace(rest.role, press))}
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

/**
 * For a pressable around other buttons or fields. Screen readers and keyboards can't reach anything inside a button, so
 * this one is hidden from them.
 */
export const touchOnly = { role: 'none', accessible: false, tabIndex: -1 } as const;

/** Props that name and describe the pressable element, rather than its content. */
const accessibilityProps = [
  'testID',
  'role',
  'accessibilityLabel',
  'aria-checked',
  'aria-expanded',
  'aria-selected',
] as const satisfies (keyof PressableProps)[];

type Description = Pick<PressableProps, (typeof accessibilityProps)[number]>;

const splitDescription = (props: Description) => {
  const described = accessibilityProps.filter((name) => name in props);
  const description: Description = Object.fromEntries(described.map((name) => [name, props[name]]));
  const rest = { ...props };
  for (const name of described) delete rest[name];
  return { description, rest };
};

interface PressTarget extends Description {
  onPress?: OnPress;
  containerStyle?: StyleProp<ViewStyle>;
  hitSlop?: HitSlop;
  /** Has no effect. */
  opacity?: number;
}

/** Makes a component pressable when it gets an `onPress`. */
export const VelorPressable = <Props extends object>(
  Component: ComponentType<Props>,
  pressedOpacity = 0.5,
  defaultContainerStyle?: ViewStyle,
) => {
  const OptionallyPressable = ({
    onPress,
    containerStyle = defaultContainerStyle,
    hitSlop,
    opacity: _opacity,
    ...props
  }: Omit<Props, keyof PressTarget> & PressTarget) => {
    if (!onPress) return <Component {...(props as unknown as Props)} />;
    const { description, rest } = splitDescription(props);
    return (
      <PressableOpacityV2
        {...description}
        onPress={onPress}
        pressedOpacity={pressedOpacity}
        style={containerStyle}
        hitSlop={hitSlop}
      >
        <Component {...(rest as Props)} isPressable />
      </PressableOpacityV2>
    );
  };
  return memo(OptionallyPressable);
};
