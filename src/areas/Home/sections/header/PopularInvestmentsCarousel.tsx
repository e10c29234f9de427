import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { SnapCarousel } from '../../../../design/widgets/carousel/SnapCarousel';
import { PopularInvestmentKey } from '../../../../graphql/generated/schema';
import { type PopularInvestment, PopularInvestmentCard } from './PopularInvestmentCard';
import { useOpenPopularInvestment } from './useOpenPopularInvestment';

const PAGE_WIDTH = 270;

const known: readonly unknown[] = Object.values(PopularInvestmentKey);

type PopularInvestmentsCarouselProps = { popularInvestments: PopularInvestment[] | null };

export const PopularInvestmentsCarousel = ({ popularInvestments }: PopularInvestmentsCarouselProps) => {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  const trackEvent = useTrackEvent();
  const { opening, openPopularInvestment } = useOpenPopularInvestment();
  const investments = popularInvestments?.filter(({ popularInvestmentKey }) => known.includes(popularInvestmentKey));
  return (
    <SnapCarousel
      data={investments ?? []}
      sliderWidth={width}
      itemWidth={PAGE_WIDTH}
      activeSlideAlignment="start"
      onSnapToItem={setCurrent}
      renderItem={({ item, index }) => (
        <PopularInvestmentCard
          investment={item}
          isCurrent={index === current}
          isOpening={item.popularInvestmentKey === opening}
          onPress={() => {
            const key = item.popularInvestmentKey!;
            void trackEvent('unfunded-home-carousel--tap', { component_id: key });
            openPopularInvestment(key);
          }}
        />
      )}
    />
  );
};
