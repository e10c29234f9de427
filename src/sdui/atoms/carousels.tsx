/*
 * Draws three kinds of carousel from service data: plain images, cards with a background image,
 * and images with captions. Each measures its own container through onLayout and derives slide
 * sizes or offsets from that width. Missing lists count as empty and null entries are filtered out
 * before the carousel sees them. Images, texts and actions are left to the shared atoms and the
 * action handler.
 */
import { StyleSheet, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { SduiImageBackground, useSduiImageAssetUri } from '../../design/server/SduiImage';
import { Carousel } from '../../design/widgets/carousel/Carousel';
import { BooleanFilter } from '../../utils/filters';
import { CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE, CardCarousel, getCarouselOffset } from '../cards/CardCarousel';
import { BaseNotificationCard } from '../cards/NotificationCard';
import { useHandleUiAction } from '../uiAction/uiAction';
import { AtomImage } from './AtomImage';
import { AtomText } from './AtomText';
import type { AtomOf, AtomProps } from './types';

/**
 * Strips null from both the list and its entries, matching what remains after the BooleanFilter
 * calls below.
 */
type ItemOf<List extends readonly unknown[] | null> = NonNullable<NonNullable<List>[number]>;

/**
 * The outer view is drawn even while the width is 0, because it is what gets measured. The
 * carousel follows once there is a width to give its slides.
 */
export const AtomSlideshow = ({ section }: AtomProps<'AtomCarousel__Slideshow'>) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  return (
    <View style={styles.wide} onLayout={onLayout}>
      {width > 0 && (
        <Carousel
          data={(section.carouselItems ?? []).filter(BooleanFilter)}
          renderCard={({ item }) => (
            <View style={styles.wide}>
              <AtomImage section={item} />
            </View>
          )}
          overwriteWidth={width}
          showPagination
        />
      )}
    </View>
  );
};

type ContentCardItem = ItemOf<AtomOf<'AtomCarousel__ContentCards'>['carouselItems']>;

/**
 * A component of its own, since the image address and the action handler come from hooks, which
 * can't be called in a loop over the cards. Without an action the card gets no press handler.
 */
const ContentCard = ({ text, backgroundImage, action }: ContentCardItem) => {
  const handleUiAction = useHandleUiAction();
  const uri = useSduiImageAssetUri(backgroundImage);
  return (
    <BaseNotificationCard cardBackgroundImage={uri} onPress={action ? () => handleUiAction(action) : undefined}>
      <View />
      <VelorText.SubtitleOne color="text.onMedia" numberOfLines={5} ellipsizeMode="tail">
        {text}
      </VelorText.SubtitleOne>
    </BaseNotificationCard>
  );
};

/**
 * Unlike the other two, this one draws its cards without waiting for a width. The offset is
 * calculated again when the measurement arrives.
 */
export const AtomContentCards = ({ section }: AtomProps<'AtomCarousel__ContentCards'>) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  return (
    <View onLayout={onLayout}>
      <CardCarousel
        cards={(section.carouselItems ?? []).filter(BooleanFilter)}
        renderCard={({ item }) => <ContentCard {...item} />}
        offset={getCarouselOffset(width, CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE)}
        activeSlideAlignment="start"
        hidePaginationDots
      />
    </View>
  );
};

const CAPTIONED_WIDTH = 280;
/**
 * Added to the item width but not to the card, so it shows up as empty space between cards.
 */
const CAPTIONED_GAP = 20;

type CaptionedItem = ItemOf<AtomOf<'AtomCarousel__CaptionedImageSlideshow'>['sections']>;

/**
 * Image, title and subtitle are each optional. The gap between the texts appears only when both
 * are there, and the image area keeps its minimum height even without an image.
 */
const CaptionedCard = ({ image, title, subtitle, width }: CaptionedItem & { width: number }) => {
  // A card is at least as high as it is wide and never lower than 280, so one of 260 points still
  // gets a minimum height of 280.
  const size = { width, minHeight: Math.max(width, CAPTIONED_WIDTH) };
  return (
    <View style={[styles.captioned, size, { backgroundColor: useColor('surface.divider') }]}>
      <View style={styles.picture}>{image && <SduiImageBackground imageAsset={image} resizeMode="contain" />}</View>
      <View style={styles.caption}>
        {title && <AtomText section={title} />}
        {title && subtitle && <Spacer.V spacing={3} />}
        {subtitle && <AtomText section={subtitle} />}
      </View>
    </View>
  );
};

/**
 * With no width yet, the card width would come out as -40, so the carousel waits for a
 * measurement.
 */
export const AtomCaptionedSlideshow = ({ section }: AtomProps<'AtomCarousel__CaptionedImageSlideshow'>) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  // A container of 375 points gets cards of 280 and a step of 300. One of 300 points gets cards of
  // 260 and a step of 280.
  const cardWidth = width >= 335 ? CAPTIONED_WIDTH : width - 40;
  return (
    <View style={styles.wide} onLayout={onLayout}>
      {width > 0 && (
        <CardCarousel
          cards={(section.sections ?? []).filter(BooleanFilter)}
          renderCard={({ item }) => <CaptionedCard {...item} width={cardWidth} />}
          itemWidth={cardWidth + CAPTIONED_GAP}
          activeSlideAlignment="start"
          hidePaginationDots
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  wide: { width: '100%' },
  captioned: { overflow: 'hidden' },
  picture: { width: '100%', minHeight: 152 },
  caption: { padding: 12 },
});
