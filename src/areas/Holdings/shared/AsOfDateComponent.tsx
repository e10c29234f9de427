import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';

/** Date of the figures below. */
export const AsOfDateComponent = ({ date }: { date: string }) => (
  <View style={[styles.box, { backgroundColor: useColor('surface.Z2') }]}>
    <VelorText.Caption centered>{date}</VelorText.Caption>
  </View>
);

/** Placeholder for the date while it loads. */
export const AsOfDateLoader = () => <LoaderBox animated style={styles.loader} />;

const styles = StyleSheet.create({ box: { paddingVertical: 8, borderRadius: 4 }, loader: { height: 33 } });
