import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBar } from '../../design/widgets/app-bar/AppBar';

// Largest size that leaves room for the pills on the narrowest phone.
const logo = { width: 62, height: 20 };

/** The top of the blended home: the logo, and the pills across from it. */
export const HomeLogoRow = ({ children }: { children: ReactNode }) => (
  <AppBar.LogoRow logoProps={logo} Button={<View style={styles.pills}>{children}</View>} />
);

const styles = StyleSheet.create({ pills: { flexDirection: 'row', gap: 8 } });
