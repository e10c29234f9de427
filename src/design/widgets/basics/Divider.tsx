import type { DimensionValue } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../foundations/layout/Spacer';
import { useColor, useColorSetting_DEPRECATED } from '../../foundations/theme/colors';

const HorizontalDivider = ({ verticalSpacing = 0 }: { verticalSpacing?: number }) => (
  <>
    {verticalSpacing !== 0 && <Spacer.V spacing={verticalSpacing} />}
    <View style={[styles.across, { backgroundColor: useColorSetting_DEPRECATED('divider') }]} />
    {verticalSpacing !== 0 && <Spacer.V spacing={verticalSpacing} />}
  </>
);

type BetweenProps = { horizontalSpacing?: number; height?: DimensionValue };

const DividerBetween = ({ horizontalSpacing = 0, height = '100%' }: BetweenProps) => (
  <View style={styles.between}>
    {horizontalSpacing !== 0 && <Spacer.H spacing={horizontalSpacing} />}
    <View style={{ width: 1, height, backgroundColor: useColor('surface.divider') }} />
    {horizontalSpacing !== 0 && <Spacer.H spacing={horizontalSpacing} />}
  </View>
);

/** A horizontal line; `Divider.H` separates items in a row. */
export const Divider = Object.assign(HorizontalDivider, { H: DividerBetween });

const styles = StyleSheet.create({
  across: { flexDirection: 'row', width: '100%', height: 1 },
  between: { flexDirection: 'row', alignItems: 'center', height: '100%' },
});
