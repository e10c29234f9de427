import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDrawerInsets } from './drawerStyle';

/** The ways on from a drawer: they stay in sight while its content scrolls. */
export const DrawerFoot = ({ children }: PropsWithChildren) => (
  <View style={[styles.foot, { paddingBottom: useDrawerInsets().paddingBottom }]}>{children}</View>
);

/** For the content above it. */
export const aboveFoot = { paddingBottom: 8 };

const styles = StyleSheet.create({ foot: { paddingHorizontal: 20, paddingTop: 12 } });
