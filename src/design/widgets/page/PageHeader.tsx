import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Space above and below a page's heading. */
export const PageHeader = ({ children }: PropsWithChildren) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({ header: { paddingVertical: 16 } });
