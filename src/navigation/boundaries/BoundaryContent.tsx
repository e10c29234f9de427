import { StyleSheet, View } from 'react-native';

import { VelorLogo } from '../../design/foundations/icons/VelorLogo';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';

export const BoundaryContent = ({ title, body }: { title: string; body: string }) => (
  <View style={styles.column}>
    <Spacer.V spacing={12} />
    <VelorLogo width={68} height={20} />
    <Spacer.V spacing={15} />
    <VelorText.Heading3>{title}</VelorText.Heading3>
    <Spacer.V spacing={6} />
    <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>
  </View>
);

const styles = StyleSheet.create({ column: { justifyContent: 'center' } });
