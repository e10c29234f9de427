import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTrackEvent } from '../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { Carousel } from '../../design/widgets/carousel/Carousel';

/** Relative to the strip: slightly more than two and a half cards are visible. */
export const CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE = 0.38;

/** Strip width left beside a card. */
export const getCarouselOffset = (width: number, fraction: number) => Math.round(width * (1 - fraction));

type CardCarouselProps<Card extends object> = {
  cards: readonly Card[];
  renderCard: (slide: { item: Card; index: number }) => ReactNode;
  /** Difference between the widths of strip and card. */
  offset?: number;
  /** Takes precedence over `offset`. */
  itemWidth?: number;
  activeSlideAlignment?: 'start' | 'center';
  hidePaginationDots?: boolean;
  progressCheckMarks?: boolean;
  swipeCardEventName?: string;
};

/** A full-width strip of cards that reports swipes. */
export const CardCarousel = <Card extends object>({
  cards,
  renderCard,
  offset = 0,
  itemWidth,
  activeSlideAlignment = 'center',
  hidePaginationDots = false,
  progressCheckMarks,
  swipeCardEventName,
}: CardCarouselProps<Card>) => {
  const trackEvent = useTrackEvent();
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  const trackSwipe = (index: number) =>
    void trackEvent(swipeCardEventName || 'home-card-impression', { ...cards[index], index, type: 'swipe' });
  return (
    <View onLayout={onLayout} style={{ width: '100%' }}>
      {width > 0 && (
        <Carousel
          data={cards}
          renderCard={renderCard}
          overwriteWidth={width}
          carouselProps={{ itemWidth: itemWidth ?? width - offset, activeSlideAlignment, onSnapToItem: trackSwipe }}
          showPagination={!hidePaginationDots && cards.length > 1}
          progressCheckMarks={progressCheckMarks}
        />
      )}
    </View>
  );
};
