import { StyleSheet, View } from 'react-native';

import { VelorText } from '../design/foundations/text/Text';
import type { RouteMap, ScreenProps } from '../navigation/router/navigator';
import type { Slice } from '../navigation/feature';

/** Stands in for every page that does not exist yet. */
const NotBuiltPage = ({ navigation }: ScreenProps) => (
  <View style={styles.page}>
    <VelorText.Heading3>{navigation.state.routeName}</VelorText.Heading3>
    <VelorText.BodyOne>This page is not built yet.</VelorText.BodyOne>
    <VelorText.Button onPress={navigation.goBack}>Back</VelorText.Button>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 16 },
});

export const notBuiltPages = (names: readonly string[]): RouteMap =>
  Object.fromEntries(names.map((name) => [name, NotBuiltPage]));

const start = { requests: { index: { inFlight: false, errorMsg: '' } }, selectedAccountId: null };

/** The state that an area's slice will start with. */
export const notBuiltSlice = (at: number): Slice => ({ at, reducer: (state = start) => state });
