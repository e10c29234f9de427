/*
 * Turns a collection of lessons into a snapping carousel, with an optional last card that calls
 * the handler given by the parent. Articles and the last card are brought into one common shape
 * first, so the carousel gets a single list and renderItem picks the component by id.
 */
import { StyleSheet, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { SnapCarousel } from '../../../../design/widgets/carousel/SnapCarousel';
import type { EducationCollectionQuery } from '../../../../graphql/generated/operations';
import { CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE } from '../../../../sdui/cards/CardCarousel';
import { extractToArticleCollection } from '../../../Content/shared/guards';
import { EducationCard } from './EducationCard';
import { EducationTerminalCard } from './EducationTerminalCard';

type Collection = NonNullable<EducationCollectionQuery['educationCollection']>;

/**
 * Marks the last card in the shared list. No lesson may have this id, or it would be drawn as the
 * last card.
 */
const TERMINAL = 'terminal';

type EducationCardSwiperProps = {
  content: NonNullable<Collection['content']>;
  meta?: Collection['meta'];
  terminalCardOnPress: () => void;
};

/** Horizontal list of lessons. The last card opens all of them. */
export const EducationCardSwiper = ({ content, meta, terminalCardOnPress }: EducationCardSwiperProps) => {
  // The width is 0 until the first layout, and the carousel needs real numbers for its slides, so
  // it mounts after the measurement. The strip's minimum height holds the space until then.
  const [{ width }, measure] = useOnLayoutMeasurements();
  // Returning an empty array from flatMap drops articles without a preview.
  const articles = extractToArticleCollection(content).flatMap(({ contentId, post }) =>
    post?.preview ? [{ contentId, title: post.preview.title, hero: post.preview.hero }] : [],
  );
  // Needs both the switch and a text; the empty hero just matches the shape of the lessons.
  const end = meta?.showViewAll && meta.viewAllText ? [{ contentId: TERMINAL, title: meta.viewAllText, hero: '' }] : [];
  return (
    <View onLayout={measure} style={styles.strip}>
      {width > 0 && (
        <SnapCarousel
          data={[...articles, ...end]}
          sliderWidth={width}
          itemWidth={width * CONTENT_NOTIFICATION_CARD_WIDTH_PERCENTAGE}
          activeSlideAlignment="start"
          isInTabs
          renderItem={({ item }) =>
            item.contentId === TERMINAL ? (
              <EducationTerminalCard title={item.title} onPress={terminalCardOnPress} strategyKey="unknown" />
            ) : (
              <EducationCard {...item} />
            )
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ strip: { marginLeft: 20, minHeight: 200 } });
