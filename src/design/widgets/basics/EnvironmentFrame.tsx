import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { env } from '../../../core/config/config';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';

/** Root view. Development and test builds have a frame, so that nobody mistakes them for the real app. */
export const EnvironmentFrame = ({ children }: PropsWithChildren) => {
  const backgroundColor = useColorSetting_DEPRECATED('background');
  return <View style={[styles.container, env !== 'prod' && styles[env], { backgroundColor }]}>{children}</View>;
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  dev: { borderWidth: 1, borderColor: '#BB1111' },
  sand: { borderWidth: 1, borderColor: '#28B973' },
});
