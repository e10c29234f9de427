/*
 * Loads the news about a holding and shows it as a row of image cards, each of which opens its
 * article outside the app and tracks the view. The strip measures its own width, from which the
 * carousel's offset is computed.
 */
import { StyleSheet, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { VelorText } from '../../../../design/foundations/text/Text';
import { type HoldingNewsQuery, useHoldingNewsQuery } from '../../../../graphql/generated/operations';
import {
  CardCarousel,
  CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE,
  getCarouselOffset,
} from '../../../../sdui/cards/CardCarousel';
import { BaseNotificationCard } from '../../../../sdui/cards/NotificationCard';
import { NO_SHADE, STRONG_SHADE } from '../../../../sdui/cards/scrim.data';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { getOptimizedImageURI } from '../../../Content/shared/optimizedImage';

type Article = NonNullable<NonNullable<HoldingNewsQuery['holdingNews']>['articles']>[number];

const scrimColors = [NO_SHADE, STRONG_SHADE] as const;

/**
 * An article without an image gets an undefined background and still shows its title.
 */
const ArticleCard = ({ holdingNewsId, imageUrl, title, url }: Article) => {
  const handleUiAction = useHandleUiAction();
  // The event travels with the action, so navigation and tracking go through the same handler and
  // a press needs a single call.
  const open = () =>
    void handleUiAction({
      __typename: 'NavigateToExternalLinkUiAction',
      uri: url,
      analyticsEvent: { eventName: 'holdingNews.view', properties: { holdingNewsId, imageUrl, title, url } },
    });
  return (
    <BaseNotificationCard
      cardBackgroundImage={
        imageUrl ? getOptimizedImageURI({ uri: imageUrl, width: 125, fit: 'fill', quality: 90 }) : undefined
      }
      onPress={open}
      scrimBottomColors={scrimColors}
    >
      <View />
      <VelorText.SubtitleTwo color="text.onMedia" numberOfLines={4}>
        {title}
      </VelorText.SubtitleTwo>
    </BaseNotificationCard>
  );
};

/**
 * Defined outside the component, like the empty list below, so that the carousel gets the same
 * references on each render.
 */
const renderCard = ({ item }: { item: Article }) => <ArticleCard {...item} />;
const none: Article[] = [];

/** Horizontal list of news cards. The next card is partly visible at the right edge. */
export const HoldingNewsSwiper = ({ holdingInfoId }: { holdingInfoId: string }) => {
  // Loading, a failed request and a holding without news all lead to the same empty list; no error
  // is shown.
  const { data } = useHoldingNewsQuery({ variables: { holdingInfoId } });
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  return (
    <View onLayout={onLayout} style={styles.strip}>
      <CardCarousel
        cards={data?.holdingNews?.articles ?? none}
        renderCard={renderCard}
        offset={getCarouselOffset(width, CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE)}
        activeSlideAlignment="start"
        hidePaginationDots
      />
    </View>
  );
};

/**
 * Only the left side has a margin, so the strip runs to the right edge: in a parent 390 wide it
 * measures 370.
 */
const styles = StyleSheet.create({ strip: { marginLeft: 20 } });
