/*
 * Draws the legal notice and a link to the disclosures in one centred row, which wraps when both
 * don't fit beside each other. It takes no props, so memo spares it the renders of its parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { legalNotice } from '../../../../core/config/config';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Disclosures } from '../../../../design/widgets/basics/Disclosures';

export const BlendedHomeFooter = memo(() => (
  <View style={styles.footer}>
    <VelorText.Caption centered>{legalNotice}</VelorText.Caption>
    <Disclosures buttonText="Legal Disclosures" useLinkStyle />
  </View>
));

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
});
