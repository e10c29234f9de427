/*
 * Adapts the general carousel to cards that fill the window. The width is read through a hook, so
 * the cards follow a change of the window size.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { Carousel } from '../../../design/widgets/carousel/Carousel';
import type { ProgressDotsProps } from '../../../design/widgets/carousel/ProgressHeader';

interface CarouselV2Props<Item> {
  data: readonly Item[];
  /**
   * Takes item and index as separate arguments, whereas the inner carousel passes them in one
   * object.
   */
  renderCard: (item: Item, index: number) => ReactNode;
  /**
   * Handed on unchanged with the rest of the props, like data and progressDotProps.
   */
  showPagination?: boolean;
  progressDotProps?: Partial<ProgressDotsProps>;
  itemHeight: number;
  /** Continues with the first card after the last one. */
  loop?: boolean;
  onSnapToItem?: (index: number) => void;
}

/** Carousel of cards as wide as the window. */
export const CarouselV2 = <Item,>({
  renderCard,
  itemHeight,
  loop = true,
  onSnapToItem,
  ...carousel
}: CarouselV2Props<Item>) => (
  <Carousel
    {...carousel}
    renderCard={({ item, index }) => renderCard(item, index)}
    overwriteWidth={useWindowDimensions().width}
    carouselProps={{ itemHeight, loop, onSnapToItem }}
  />
);
