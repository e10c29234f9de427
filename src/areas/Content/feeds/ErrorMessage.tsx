import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';

export const ErrorMessage = () => (
  <View style={styles.message}>
    <VelorText.BodyOne centered>Sorry, there was an error fetching this information.</VelorText.BodyOne>
  </View>
);

const styles = StyleSheet.create({ message: { minHeight: 180, padding: 20, justifyContent: 'center' } });
