import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps the head of a page apart from what is above and below it. */
export const PageHeader = ({ children }: PropsWithChildren) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({ header: { paddingVertical: 16 } });
