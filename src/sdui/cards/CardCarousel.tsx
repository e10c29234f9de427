import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTrackEvent } from '../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { Carousel } from '../../design/widgets/carousel/Carousel';

/** Of a strip: a little over two and a half cards are seen. */
export const CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE = 0.38;

/** What is left of a strip besides a card that takes a part of its width. */
export const getCarouselOffset = (width: number, fraction: number) => Math.round(width * (1 - fraction));

type CardCarouselProps<Card extends object> = {
  cards: readonly Card[];
  renderCard: (slide: { item: Card; index: number }) => ReactNode;
  /** By how much a card is narrower than the strip. */
  offset?: number;
  /** Wins over `offset`. */
  itemWidth?: number;
  activeSlideAlignment?: 'start' | 'center';
  hidePaginationDots?: boolean;
  progressCheckMarks?: boolean;
  swipeCardEventName?: string;
};

/** A strip of cards, as wide as its parent, that tells which card was swiped to. */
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
