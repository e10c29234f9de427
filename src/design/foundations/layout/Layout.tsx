import { Children, cloneElement, type ComponentProps, isValidElement, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorPressable } from './Pressable';

type BoxProps = ComponentProps<typeof View> & { flex?: number };

const BUTTON_GAP = 12;

/** Overrides flex in earlier styles. Browsers shrink `flex: 0` to nothing, so it is written out. */
export const explicitFlex = (flex: number): ViewStyle =>
  flex ? { flex } : { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' };

const PressableRow = VelorPressable(({ flex, style, ...rest }: BoxProps) => (
  <View {...rest} style={[styles.row, flex ? { flex } : null, style]} />
));

const justifiedRow =
  (justifyContent: ViewStyle['justifyContent']) =>
  ({ style, ...rest }: ComponentProps<typeof PressableRow>) => (
    <PressableRow {...rest} style={[style, { justifyContent }]} />
  );

export const Row = Object.assign(PressableRow, {
  JustifyEnd: justifiedRow('flex-end'),
  SpaceBetween: justifiedRow('space-between'),
  SpaceAround: justifiedRow('space-around'),
  JustifyCenter: justifiedRow('center'),
});

export const Column = VelorPressable(
  ({ flex, style, ...rest }: BoxProps) => <View {...rest} style={[styles.column, flex ? { flex } : null, style]} />,
  0.5,
  { flex: 1 },
);

export const VelorColumn = {
  Center: ({ style, ...rest }: ComponentProps<typeof Column>) => <Column {...rest} style={[styles.center, style]} />,
};

export const Flex = ({ flex = 1, style, ...rest }: BoxProps) => <View {...rest} style={[style, explicitFlex(flex)]} />;

/**
 * Adds space between children through their `marginLeft` prop, as older buttons need. Renders nothing for a single
 * child.
 */
export const ButtonRow = ({ children }: PropsWithChildren) => (
  <Row>
    {Array.isArray(children) &&
      Children.map(children, (child, place) =>
        isValidElement<{ marginLeft: number }>(child)
          ? cloneElement(child, { marginLeft: place ? BUTTON_GAP : 0 })
          : child,
      )}
  </Row>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  column: { flexDirection: 'column' },
  center: { justifyContent: 'center', alignItems: 'center', flex: 1 },
});
