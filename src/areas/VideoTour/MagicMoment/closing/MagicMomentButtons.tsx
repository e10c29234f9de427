/*
 * Builds two full-width tour buttons from one factory, which differ only in the variant given to
 * VDLButton.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';

type TourButtonProps = { text: string; onPress: () => void };

/**
 * The variant follows the spread props, so it wins over one passed in them.
 */
const tourButton = (variant: ComponentProps<typeof VDLButton>['variant']) => (props: TourButtonProps) => (
  <View style={styles.row}>
    <VDLButton {...props} variant={variant} style={styles.button} />
  </View>
);

export const MagicMomentButtons = { Primary: tourButton('primary'), Alternate: tourButton('secondary') };

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, button: { flex: 1 } });
