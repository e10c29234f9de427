import type { PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, View, type ViewStyle } from 'react-native';

import { explicitFlex } from '../../foundations/layout/Layout';
import { getSpacingValue } from '../../foundations/layout/Spacer';

type PaddedProps = PropsWithChildren<{
  paddingVal?: number;
  horizontalPaddingVal?: number;
  horizontalOnly?: boolean;
  flex?: number;
  useFlex?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** Adds padding in grid units. Defaults to the page margin. */
export const VelorPadded = ({
  children,
  paddingVal = 5,
  horizontalPaddingVal = paddingVal,
  horizontalOnly = false,
  flex = 1,
  useFlex = true,
  style,
}: PaddedProps) => {
  const padding = {
    paddingHorizontal: getSpacingValue(horizontalPaddingVal),
    paddingVertical: horizontalOnly ? undefined : getSpacingValue(paddingVal),
  };
  return <View style={[styles.column, padding, style, useFlex && explicitFlex(flex)]}>{children}</View>;
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', justifyContent: 'flex-start', pointerEvents: 'box-none' },
});
