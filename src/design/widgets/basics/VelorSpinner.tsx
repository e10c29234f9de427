import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Column } from '../../foundations/layout/Layout';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';

type IndicatorProps = Pick<ComponentProps<typeof ActivityIndicator>, 'size' | 'color'> & { VelorColor?: LegacyColor };

const Indicator = ({ size, color, VelorColor = 'velorHighlight' }: IndicatorProps) => {
  const themed = useColorSetting_DEPRECATED(VelorColor);
  return <ActivityIndicator size={size} color={color || themed} accessibilityLabel="Loading" />;
};

export const whiteSpinner = Indicator;
export const blueSpinner = Indicator;

export const Spinner = ({
  height,
  flex,
  size = 'large',
  ...colors
}: IndicatorProps & { height?: number; flex?: number }) => (
  <Column flex={flex} style={[styles.centered, { height }]}>
    <Indicator size={size} {...colors} />
  </Column>
);

export const FullScreenBlueSpinner = () => <Spinner flex={1} />;
export const FullScreenWhiteSpinner = FullScreenBlueSpinner;

const styles = StyleSheet.create({ centered: { justifyContent: 'center', alignItems: 'center' } });
