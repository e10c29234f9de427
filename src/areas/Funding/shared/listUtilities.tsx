import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { Animated, type LayoutChangeEvent, View, type ViewProps } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';

// Lists whose scrolling moves other things along.

export const AnimatedFlatList = Animated.FlatList;
export const AnimatedScrollView = Animated.ScrollView;

export const Separator = (props: Partial<ComponentProps<typeof Spacer.V>>) => <Spacer.V spacing={4} {...props} />;

type CellProps<Item> = PropsWithChildren<ViewProps & { item: Item; index: number; cellKey: string }>;
type OnCellLayout<Item> = (event: LayoutChangeEvent, cell: CellProps<Item>) => void;

// A renderer goes with its callback, which belongs to a list that is gone by then.
const renderers = new WeakMap<object, unknown>();

/** Draws the cells of a flat list and tells where each lies. A new callback is told about all of them again. */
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
