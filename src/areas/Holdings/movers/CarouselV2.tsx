import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { Carousel } from '../../../design/widgets/carousel/Carousel';
import type { ProgressDotsProps } from '../../../design/widgets/carousel/ProgressHeader';

interface CarouselV2Props<Item> {
  data: readonly Item[];
  renderCard: (item: Item, index: number) => ReactNode;
  showPagination?: boolean;
  progressDotProps?: Partial<ProgressDotsProps>;
  itemHeight: number;
  /** After the last card comes the first. */
  loop?: boolean;
  onSnapToItem?: (index: number) => void;
}

/** Cards as wide as the window, of which one is seen at a time. */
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
