import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { Animated, type LayoutChangeEvent, View, type ViewProps } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';

// Lists with animated scrolling.

export const AnimatedFlatList = Animated.FlatList;
export const AnimatedScrollView = Animated.ScrollView;

export const Separator = (props: Partial<ComponentProps<typeof Spacer.V>>) => <Spacer.V spacing={4} {...props} />;

type CellProps<Item> = PropsWithChildren<ViewProps & { item: Item; index: number; cellKey: string }>;
type OnCellLayout<Item> = (event: LayoutChangeEvent, cell: CellProps<Item>) => void;

// Weak, so that a renderer is freed together with its list's callback.
const renderers = new WeakMap<object, unknown>();

/** Makes a cell renderer for a flat list that reports each cell's layout. A new callback gets all layouts again. */
export const createLayoutMeasurer = <Item,>(onCellLayout: OnCellLayout<Item>): ComponentType<CellProps<Item>> => {
  const known = renderers.get(onCellLayout);
  if (known) return known as ComponentType<CellProps<Item>>;
  const MeasuredCell = (cell: CellProps<Item>) => {
    const { item: _item, index: _index, cellKey: _cellKey, onLayout, ...view } = cell;
    return (
      <View
        {...view}
        onLayout={(event) => {
          onLayout?.(event);
          onCellLayout(event, cell);
        }}
      />
    );
  };
  renderers.set(onCellLayout, MeasuredCell);
  return MeasuredCell;
};
