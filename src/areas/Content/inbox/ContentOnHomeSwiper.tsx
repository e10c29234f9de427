/*
 * Measures its own width and then lays the notifications out as a carousel. Until the first layout
 * reports a width, a spinner of the same height as the cards takes their place, so what lies below
 * does not jump.
 */
import { StyleSheet, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import {
  CardCarousel,
  CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE,
  getCarouselOffset,
} from '../../../sdui/cards/CardCarousel';
import { CardOfNotification } from './cards/CardOfNotification';
import type { Notification } from './cards/types';

/** Including the border. */
const CARD_HEIGHT = 204;

/**
 * Kept outside the component so that its identity is stable between renders.
 */
const renderCard = ({ item }: { item: Notification }) => <CardOfNotification item={item} />;

/** A strip of cards that runs off the right edge. */
export const ContentOnHomeSwiper = ({ notifications }: { notifications: readonly Notification[] }) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  // An empty strip takes up no space at all, not even the minimum height.
  if (notifications.length === 0) return null;
  return (
    <View onLayout={onLayout} style={styles.strip}>
      {width > 0 ? (
        <CardCarousel
          cards={notifications}
          renderCard={renderCard}
          activeSlideAlignment="start"
          offset={getCarouselOffset(width, CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE)}
          hidePaginationDots
        />
      ) : (
        <Spinner height={CARD_HEIGHT} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ strip: { marginLeft: 20, minHeight: CARD_HEIGHT } });
