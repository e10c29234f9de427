import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps what it holds as it is, but out of reach of touches and readers for as long as asked. */
export const OutOfReach = ({ when, children }: PropsWithChildren<{ when: boolean }>) => (
  <View
    style={styles.fill}
    pointerEvents={when ? 'none' : 'auto'}
    accessibilityElementsHidden={when}
    importantForAccessibility={when ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
