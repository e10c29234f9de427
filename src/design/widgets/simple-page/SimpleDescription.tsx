import { View } from 'react-native';

import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';

export const SimpleDescription = ({ text }: { text: string }) => (
  <View style={{ justifyContent: 'center' }}>
    <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
    <Spacer.V spacing={4} />
  </View>
);
