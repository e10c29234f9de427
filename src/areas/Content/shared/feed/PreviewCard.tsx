import { StyleSheet, View } from 'react-native';

import { dateFormat } from '../../../../core/format/dateFormat';
import { stringUtils } from '../../../../core/format/stringUtils';
import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Scrim } from '../../../../design/widgets/basics/Scrim';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { ImageSize } from '../ImageSize';
import { useGoToUniversalContent } from '../navigation';
import { type ArticleFeedItem, usePreviewContext } from './previewContext';

export const MIN_CARD_HEIGHT = 170;

const MAX_TITLE = 40;

const labelOf = (item: ArticleFeedItem, entryPoint: string) => {
  const { category, strategyIdentifier, franchiseIdentifier } = item;
  if (entryPoint === 'news_screen') return franchiseIdentifier?.franchiseName || category;
  return strategyIdentifier?.displayName ?? category;
};

/** Category and age of the content. */
const Metadata = () => {
  const labelColor = 'Content.PreviewCard.MetaDataLabel';
  const backgroundColor = useColorSetting_DEPRECATED('text.secondary');
  const item = usePreviewContext();
  if (!item) return null;
  if (item.cardType === 'portfolio-recap')
    return (
      <VelorText.Caption color="accent.core" style={styles.eyebrow}>
        {item.eyebrowLabel}
      </VelorText.Caption>
    );
  if (item.cardType !== 'article') {
    throwErrorSafe(new UnreachableCaseError((item as { cardType: string }).cardType));
    return null;
  }
  return (
    <Row style={styles.metadata}>
      <VelorText.Caption velorColor_DEPRECATED_PREFER_color={labelColor} numberOfLines={1} style={styles.shrinking}>
        {labelOf(item, item.entryPoint)}
      </VelorText.Caption>
      <View style={[styles.dot, { backgroundColor }]} />
      <VelorText.Caption velorColor_DEPRECATED_PREFER_color={labelColor} numberOfLines={1}>
        {item.date ? dateFormat.readableDurationSince(item.date) : 'draft'}
      </VelorText.Caption>
    </Row>
  );
};

const AuthorRow = () => {
  const item = usePreviewContext();
  // Recaps have no author. The empty view keeps their title in place.
  if (item?.cardType !== 'article') return <View />;
  const { authorIdentifier: author } = item;
  if (!author) return <Spacer.V spacing={2} />;
  return (
    <Row style={styles.author}>
      <ImageSize.Author uri={author.headshot} />
      <VelorText.Caption color="text.primary" style={styles.shrinking}>
        {author.name}
      </VelorText.Caption>
    </Row>
  );
};

const ImageColumn = () => {
  const item = usePreviewContext();
  if (!item?.hasVideo) return <ImageSize.Preview uri={item?.imageURI} />;
  return (
    <View style={styles.video}>
      <ImageSize.PreviewVideo uri={item.imageURI} width={100} height={100} />
      <Scrim />
    </View>
  );
};

const PlayButton = () => {
  const item = usePreviewContext();
  const play = useGoToUniversalContent({
    universalContentId: item?.universalContentId ?? '',
    entryPoint: item?.entryPoint ?? 'unknown_entry_point',
  });
  return <Buttons.CircleVideo active variant="white" size={34} onPress={play} />;
};

/** Card with the full width of the feed, for the item in the preview context. */
export const PreviewCard = ({ isLast }: { isLast: boolean }) => {
  const handleUiAction = useHandleUiAction();
  const item = usePreviewContext();
  if (!item) return null;
  const { action, title, subtitle, hasVideo } = item;
  return (
    <View>
      <PressableOpacityV2
        pressedOpacity={0.8}
        onPress={() => action && void handleUiAction(action)}
        style={styles.card}
      >
        <View style={styles.texts}>
          <Metadata />
          <View style={styles.title}>
            <VelorText.SubtitleOne numberOfLines={2}>
              {stringUtils.truncate(title ?? '', MAX_TITLE)}
            </VelorText.SubtitleOne>
            <VelorText.Caption numberOfLines={2} ellipsizeMode="tail">
              {subtitle}
            </VelorText.Caption>
          </View>
          <AuthorRow />
        </View>
        <ImageColumn />
      </PressableOpacityV2>
      {/* Overlays the card: screen readers can't reach a button inside another. */}
      {hasVideo && (
        <View style={styles.play}>
          <PlayButton />
        </View>
      )}
      {!isLast && <Divider />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', justifyContent: 'space-between', minHeight: MIN_CARD_HEIGHT, paddingVertical: 20 },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { maxWidth: '90%', marginVertical: 8, gap: 4 },
  eyebrow: { fontWeight: '700' },
  metadata: { gap: 4 },
  shrinking: { flexShrink: 1 },
  dot: { width: 2, height: 2, borderRadius: 1 },
  author: { gap: 4, marginTop: 12 },
  video: { width: 100, height: 100, borderRadius: 4, overflow: 'hidden' },
  play: {
    position: 'absolute',
    top: 20,
    right: 0,
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
