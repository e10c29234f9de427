import { type ComponentProps, type ComponentType, type ReactNode, type Ref, useState } from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorPadded } from '../basics/VelorPadded';
import { ProgressCheckMarks, ProgressDots, type ProgressDotsProps } from './ProgressHeader';
import { SnapCarousel, type SnapCarouselHandle, type SnapCarouselProps } from './SnapCarousel';

export const SCREEN_WIDTH = Dimensions.get('window').width;

type CarouselProps<Item> = {
  data: readonly Item[];
  renderCard: (slide: { item: Item; index: number }) => ReactNode;
  carouselProps?: Partial<SnapCarouselProps<Item>>;
  carouselContainerStyle?: StyleProp<ViewStyle>;
  showPagination?: boolean;
  progressDotsContainerProps?: ComponentProps<typeof VelorPadded>;
  progressDotProps?: Partial<ProgressDotsProps>;
  /** Replaces the dots with checkmarks. */
  progressCheckMarks?: boolean;
  carouselRef?: Ref<SnapCarouselHandle>;
  overwriteWidth?: number;
  /** Width of a card, relative to the carousel. */
  scaleFactor?: number;
  inactiveSlideScale?: number;
  /** Rendered below the cards, for the current item. */
  CustomFooter?: ComponentType<{ item?: Item }>;
};

/** One full-width card per item, with a progress indicator. */
export const Carousel = <Item,>({
  data,
  renderCard,
  carouselProps: { onSnapToItem, ...carouselProps } = {},
  carouselContainerStyle,
  showPagination = false,
  progressDotsContainerProps,
  progressDotProps,
  progressCheckMarks = false,
  carouselRef,
  overwriteWidth,
  scaleFactor = 1,
  inactiveSlideScale = 1,
  CustomFooter,
}: CarouselProps<Item>) => {
  const [index, setIndex] = useState(carouselProps.firstItem ?? 0);
  const width = overwriteWidth ?? SCREEN_WIDTH;
  const progress = { ...progressDotProps, current: index + 1, total: data.length };
  return (
    <>
      <View style={[styles.carousel, carouselContainerStyle]}>
        <SnapCarousel
          ref={carouselRef}
          data={data}
          renderItem={renderCard}
          sliderWidth={width}
          itemWidth={width * scaleFactor}
          slideStyle={styles.slide}
          {...carouselProps}
          inactiveSlideScale={inactiveSlideScale}
          onSnapToItem={(reached) => {
            setIndex(reached);
            onSnapToItem?.(reached);
          }}
        />
      </View>
      {showPagination && (
        <VelorPadded horizontalOnly useFlex={false} {...progressDotsContainerProps}>
          <View style={styles.pagination}>
            {progressCheckMarks ? <ProgressCheckMarks {...progress} /> : <ProgressDots {...progress} onlyFillCurrent />}
          </View>
        </VelorPadded>
      )}
      {CustomFooter && <CustomFooter item={data[index]} />}
    </>
  );
};

const styles = StyleSheet.create({
  carousel: { flexDirection: 'row', flexGrow: 1 },
  slide: { flexDirection: 'row', maxWidth: '100%', paddingBottom: 4, overflow: 'visible' },
  pagination: { alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
});
