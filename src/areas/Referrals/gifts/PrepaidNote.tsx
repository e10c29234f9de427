import { StyleSheet } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';

export const PrepaidNote = () => (
  <VelorText.Caption centered style={styles.note}>
    This gift card has been prepaid and is completely free to send.
  </VelorText.Caption>
);

// Narrow enough for two lines of the same length.
const styles = StyleSheet.create({ note: { alignSelf: 'center', maxWidth: 240 } });
