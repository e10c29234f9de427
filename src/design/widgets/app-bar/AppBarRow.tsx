/*
 * Lays out one line of an app bar, at least 44 high and vertically centred, and growing with
 * taller content. By default the children are pushed to opposite ends, so a single child stays at
 * the start; `flex="end"` moves them all to the right.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Row } from '../../foundations/layout/Layout';

type AppBarRowProps = PropsWithChildren<{
  backgroundColor?: string;
  /** Aligns the content to the right instead of spreading it. */
  flex?: 'end';
}>;

export const AppBarRow = ({ children, backgroundColor, flex }: AppBarRowProps) => {
  const Arrangement = flex === 'end' ? Row.JustifyEnd : Row.SpaceBetween;
  return <Arrangement style={[styles.row, { backgroundColor }]}>{children}</Arrangement>;
};

const styles = StyleSheet.create({ row: { minHeight: 44, alignItems: 'center' } });
