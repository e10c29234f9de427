import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { VelorText } from '../../../../design/foundations/text/Text';

export const BenefitsList = ({ items }: { items: string[] }) => (
  <View style={styles.list}>
    {items.map((item, index) => (
      <View key={index} style={styles.row}>
        <VelorIcon.Checkmark complete width={20} height={20} />
        <VelorText.BodyTwo style={styles.text}>{item}</VelorText.BodyTwo>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row' },
  text: { flex: 1, marginLeft: 12 },
});
