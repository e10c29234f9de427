/*
 * Sets a large page title with an optional control at its right, above a divider.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';

export const BigHeader = ({ title, CTA }: { title: string; CTA?: ReactNode }) => (
  <>
    <View style={styles.row}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      {CTA}
    </View>
    <Divider />
  </>
);

/**
 * Aligning to the end puts a small control level with the bottom of the title.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', paddingVertical: 12 },
});
