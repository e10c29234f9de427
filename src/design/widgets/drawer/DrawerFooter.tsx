import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDrawerInsets } from './drawerStyle';

/** Buttons at the bottom of a drawer: they stay visible while the content scrolls. */
export const DrawerFooter = ({ children }: PropsWithChildren) => (
  <View style={[styles.foot, { paddingBottom: useDrawerInsets().paddingBottom }]}>{children}</View>
);

/** Padding for the content above it. */
export const aboveDrawerFooter = { paddingBottom: 8 };

const styles = StyleSheet.create({ foot: { paddingHorizontal: 20, paddingTop: 12 } });
