import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorAvoiding } from '../page/VelorAvoiding';

/** Frame for a panel whose body has its own background. */
export const BasicModal = ({ ViewBody }: { ViewBody?: ReactNode }) => (
  <VelorAvoiding.Keyboard>
    <View style={styles.fill}>{ViewBody}</View>
  </VelorAvoiding.Keyboard>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
