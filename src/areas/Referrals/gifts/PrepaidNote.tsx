import { StyleSheet } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';

export const PrepaidNote = () => (
  <VelorText.Caption centered style={styles.note}>
    This gift card has been prepaid and is completely free to send.
  </VelorText.Caption>
);

// Narrow, so that the text breaks into two lines of similar length.
const styles = StyleSheet.create({ note: { alignSelf: 'center', maxWidth: 240 } });
