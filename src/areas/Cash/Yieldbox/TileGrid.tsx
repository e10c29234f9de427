import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { DataWidget } from './DataWidget';

type TileProps = ComponentProps<typeof DataWidget>;

type TileGridProps = Pick<TileProps, 'accountId' | 'labelTextComponent' | 'valueTextComponent'> & {
  widgets: readonly TileProps['dataWidgetFragment'][];
  tileStyle?: StyleProp<ViewStyle>;
  rowGap?: number;
};

const GUTTER = 20;
const GAP = 20;

/** Grid with two tiles per row, for a page with the usual gutter. An odd last tile is on the left. */
export const TileGrid = ({ widgets, tileStyle, rowGap = 16, ...tile }: TileGridProps) => {
  const { width } = useWindowDimensions();
  const tileWidth = Math.floor((width - 2 * GUTTER - GAP) / 2);
  return (
    <View style={[styles.grid, { rowGap }]}>
      {widgets.map((widget, index) => (
        <DataWidget key={index} {...tile} dataWidgetFragment={widget} style={[{ width: tileWidth }, tileStyle]} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
