import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Layer over the whole video. Touches outside its children reach the video. */
export const VideoChildContainer = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[styles.layer, style]}>{children}</View>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', pointerEvents: 'box-none' },
});
