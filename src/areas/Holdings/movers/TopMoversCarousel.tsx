/*
 * Lets the user swipe between the cards for top and bottom movers and reports the title of the
 * card that comes into view. Both cards share one height, computed from the longer list.
 */
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getFragmentData } from '../../../graphql/generated/typed';
import { CarouselV2 } from './CarouselV2';
import { cardHeight } from './measures';
import { type Movers, TopMoversCard, TopMoversCard_MoversFragment } from './TopMoversCard';

export type MoversTitle = 'Top Movers' | 'Bottom Movers';

interface TopMoversCarouselProps {
  topGainers?: Movers | null;
  topLosers?: Movers | null;
  onSelectedMoversChange: (title: MoversTitle) => void;
}

type Card = { title: MoversTitle; movers?: Movers | null };

const renderCard = ({ title, movers }: Card) => (
  <View style={styles.card}>
    <TopMoversCard title={title} movers={movers} />
  </View>
);

/** Counts one row while loading, for the spinner. */
const countHoldings = (movers?: Movers | null) =>
  getFragmentData(TopMoversCard_MoversFragment, movers)?.userHoldings?.length ?? 1;

/** Full-width carousel: it extends over the home’s margins. */
export const TopMoversCarousel = memo(({ topGainers, topLosers, onSelectedMoversChange }: TopMoversCarouselProps) => {
  const { width } = useWindowDimensions();
  // The order here is tied to handleSnap, which turns index 1 into 'Bottom Movers' and any other
  // index into 'Top Movers'. The memo keeps the array the same until one of the lists changes.
  const cards = useMemo(
    (): Card[] => [
      { title: 'Top Movers', movers: topGainers },
      { title: 'Bottom Movers', movers: topLosers },
    ],
    [topGainers, topLosers],
  );
  const handleSnap = useCallback(
    (index: number) => onSelectedMoversChange(index === 1 ? 'Bottom Movers' : 'Top Movers'),
    [onSelectedMoversChange],
  );
  // With 5 and 2 holdings the height is cardHeight(5), so the shorter card has spare room. An
  // empty list counts 0, but a missing one counts 1.
  return (
    <View style={[styles.wide, { width }]}>
      <CarouselV2
        data={cards}
        renderCard={renderCard}
        itemHeight={cardHeight(Math.max(countHoldings(topGainers), countHoldings(topLosers)))}
        loop={false}
        showPagination
        onSnapToItem={handleSnap}
      />
    </View>
  );
});

/**
 * The two 20s belong together. In a window 390 wide, the negative margin moves the carousel from
 * 20 to the screen's edge, and the card's own margins leave it 350 wide, in line with the content
 * around it.
 */
const styles = StyleSheet.create({ wide: { marginLeft: -20 }, card: { flex: 1, marginHorizontal: 20 } });
