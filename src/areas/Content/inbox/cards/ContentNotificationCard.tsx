/*
 * Cards for articles, videos and portfolio recaps. Two thin components pick the fields out of
 * their own payload and hand them to one shared layout, with logo and strategy at the top and
 * title and footer below. Pressing runs the notification's own action, as ItemCard does by
 * default.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { CardFooter, CardTitle, OrganizationLogo } from './CardParts';
import { TOP_AND_BOTTOM_SHADE } from './colors.data';
import { ItemCard } from './ItemCard';
import type { CardProps, Notification } from './types';

type ContentCardProps = {
  item: Notification;
  title?: string | null;
  strategyName?: string | null;
  hasVideo?: boolean | null;
  headshot?: string | null;
};

/**
 * The rest props are hasVideo and headshot, passed on to the footer. The date comes from the
 * notification, not from the payload.
 */
const ContentCard = ({ item, title, strategyName, ...foot }: ContentCardProps) => (
  <ItemCard item={item} scrimBottomColors={TOP_AND_BOTTOM_SHADE}>
    <View style={styles.top}>
      <OrganizationLogo logo={item.organizationIdentifier?.logo} />
      {strategyName && <VelorText.Caption color="text.onMedia">{strategyName}</VelorText.Caption>}
    </View>
    <View>
      <CardTitle>{title}</CardTitle>
      <CardFooter {...foot} publishedAt={item.publishedAt} />
    </View>
  </ItemCard>
);

/** Card for an article or a video. */
export const ContentNotificationCard = ({ item, section }: CardProps<'ContentNotificationPayload'>) => {
  // Null content gives a card without a title instead of an error.
  const { title, hasVideo, strategyIdentifier, authorIdentifier } = section.content ?? {};
  return (
    <ContentCard
      item={item}
      title={title}
      hasVideo={hasVideo}
      strategyName={strategyIdentifier?.displayName}
      headshot={authorIdentifier?.headshot}
    />
  );
};

/**
 * A recap passes no strategy or author, so its footer shows just the age and perhaps a play icon.
 */
export const PortfolioRecapCard = ({ item, section }: CardProps<'PortfolioRecapNotificationPayload'>) => (
  <ContentCard item={item} title={section.recapCardData?.title} hasVideo={section.recapCardData?.hasVideo} />
);

/**
 * Reserves the top area even when both logo and strategy are missing.
 */
const styles = StyleSheet.create({ top: { minHeight: '15%' } });
