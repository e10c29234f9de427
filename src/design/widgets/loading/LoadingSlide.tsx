import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { Spinner } from '../basics/VelorSpinner';

type LoadingSlideProps = { backgroundColor?: string; spinnerColor?: LegacyColor };

/** Loading indicator that fills its parent. */
export const LoadingSlide = memo(({ backgroundColor = '#121212', spinnerColor = 'white' }: LoadingSlideProps) => (
  <View style={[styles.slide, { backgroundColor }]}>
    <Spinner VelorColor={spinnerColor} />
  </View>
));

const styles = StyleSheet.create({ slide: { flex: 1, justifyContent: 'center' } });
