import { StyleSheet, Text, View } from 'react-native';

import type { RouteMap, ScreenProps } from '../navigation/router/navigator';
import type { Slice } from '../navigation/feature';

/** Stands in for every page that does not exist yet. */
const NotBuiltPage = ({ navigation }: ScreenProps) => (
  <View style={styles.page}>
    <Text accessibilityRole="header">{navigation.state.routeName}</Text>
    <Text>This page is not built yet.</Text>
    <Text accessibilityRole="button" onPress={navigation.goBack}>
      Back
    </Text>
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
