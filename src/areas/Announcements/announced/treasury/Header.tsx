import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { sheetCorners } from '../../../../design/widgets/drawer/drawerStyle';
import { HAIRLINE, SHADE } from './colors.data';
import { BeaconLogo, OakLogo } from './logos';
import { VaultGraphic } from './VaultGraphic';

/** Launch image with the logos of the partner firms. Only a modal has rounded corners. */
export const Header = ({ isModal = true }: { isModal?: boolean }) => (
  <View style={[styles.header, isModal && sheetCorners]}>
    <View style={StyleSheet.absoluteFill}>
      <VaultGraphic />
    </View>
    <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
    <View style={styles.logos}>
      <BeaconLogo />
      <View style={styles.line} />
      <OakLogo />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { width: '100%', height: 168, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  logos: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 1, height: 28, marginHorizontal: 20, backgroundColor: HAIRLINE },
});
