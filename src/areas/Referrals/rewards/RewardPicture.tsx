import { StyleSheet, View } from 'react-native';

import { LineDrawing } from '../../../design/foundations/icons/LineDrawing';
import type { growingPresent, investedReward } from './drawings';

/** The one picture of a page about a reward. */
export const RewardPicture = ({ picture }: { picture: typeof growingPresent | typeof investedReward }) => (
  <View style={styles.picture}>
    <LineDrawing {...picture} />
  </View>
);

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
