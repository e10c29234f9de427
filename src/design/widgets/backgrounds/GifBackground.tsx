import type { PropsWithChildren } from 'react';
import { ImageBackground, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { generalLogger } from '../../../core/reporting/loggers';

/** A moving picture from the web as the page. */
export const GifBackground = ({ uri, children }: PropsWithChildren<{ uri: string }>) => {
  const { width, height } = useWindowDimensions();
  return (
    <ImageBackground
      source={{ uri, cache: 'force-cache' }}
      style={{ width, height }}
      onLoadStart={() => generalLogger.log('load start')}
      onLoad={() => generalLogger.log('load complete')}
      onLoadEnd={() => generalLogger.log('load end')}
    >
      <SafeAreaView style={styles.fill}>{children}</SafeAreaView>
    </ImageBackground>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
