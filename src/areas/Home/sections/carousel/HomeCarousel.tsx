import { ScrollView, StyleSheet } from 'react-native';

import type { HomeScreenCarouselItemFieldsFragment } from '../../../../graphql/generated/operations';
import { CarouselCard } from './CarouselCard';

/** A strip of small cards. */
export const HomeCarousel = ({ carouselItems }: { carouselItems: HomeScreenCarouselItemFieldsFragment[] | null }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {carouselItems?.map((item, index) => (
      <CarouselCard key={`carousel-item-${index}`} index={index} carouselItem={item} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ strip: { gap: 12, paddingHorizontal: 20 } });
