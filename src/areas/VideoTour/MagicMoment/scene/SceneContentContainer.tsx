/*
 * Gives its children the window height minus heightOffset, and follows changes of the window size.
 * An offset of 200 in a window of 800 leaves 600, and an offset of 0 gives the full height.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type SceneContentContainerProps = PropsWithChildren<{ heightOffset: number; center?: boolean }>;

/** Area of the page above the panel. */
export const SceneContentContainer = ({ heightOffset, center = false, children }: SceneContentContainerProps) => (
  <View style={[{ height: useWindowDimensions().height - heightOffset }, center && styles.centred]}>{children}</View>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
