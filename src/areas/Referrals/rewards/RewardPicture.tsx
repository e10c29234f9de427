import { StyleSheet, View } from 'react-native';

import { LineDrawing } from '../../../design/foundations/icons/LineDrawing';
import type { growingPresent, investedReward } from './drawings';

export const RewardPicture = ({ picture }: { picture: typeof growingPresent | typeof investedReward }) => (
  <View style={styles.picture}>
    <LineDrawing {...picture} />
  </View>
);

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
