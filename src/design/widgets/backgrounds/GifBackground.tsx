/*
 * Draws a web image over the whole window and puts the children on top, inside the safe area.
 */
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { generalLogger } from '../../../core/reporting/loggers';

/** A page with an animated image from the web. */
export const GifBackground = ({ uri, children }: PropsWithChildren<{ uri: string }>) => {
  // The hook re-renders on rotation or resizing, which keeps the image and its container at the
  // window's size.
  const { width, height } = useWindowDimensions();
  // `force-cache` prefers a cached copy whatever its age. `onLoadEnd` also fires after a failure,
  // so "load end" without "load complete" in the log means that the image didn't load.
  return (
    <View style={{ width, height }}>
      <Image
        source={{ uri, cache: 'force-cache' }}
        style={[StyleSheet.absoluteFill, { width, height }]}
        onLoadStart={() => generalLogger.log('load start')}
        onLoad={() => generalLogger.log('load complete')}
        onLoadEnd={() => generalLogger.log('load end')}
      />
      <SafeAreaView style={styles.fill}>{children}</SafeAreaView>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
