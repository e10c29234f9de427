import { StyleSheet, View, type ViewProps } from 'react-native';

import { useColor } from '../../foundations/theme/colors';

/** A thin frame around related rows. */
export const BorderedBox = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.box, { borderColor: useColor('surface.divider') }, style]} />
);

const styles = StyleSheet.create({ box: { borderWidth: 1, borderRadius: 4 } });
