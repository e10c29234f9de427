/*
 * Renders the reasons for an asset class, each with a small image beside a title and an optional
 * Markdown text. It has no state or actions, and draws nothing without `v1` content.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiImage } from '../../../../design/server/SduiImage';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { MarkdownNode } from '../../../../sdui/markdown/MarkdownNode';
import type { SectionProps } from './types';

/**
 * Shared by the image and the box around it, so both keep the same size.
 */
const SIZE = { width: 20, height: 20 };

export const UiAssetClassScreenWhy = ({ section }: SectionProps<'UiAssetClassScreenWhy'>) => {
  const content = section.data?.v1;
  if (!content) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.SubtitleOne role="heading">{`Why ${content.title ?? ''}?`}</VelorText.SubtitleOne>
      <Spacer.V spacing={6} />
      {content.whys?.map(({ title, subtitle, image }, index) => (
        <View key={index} style={styles.reason}>
          <View style={styles.image}>
            {image && <SduiImage {...SIZE} imageAsset={image} resizeMode="contain" style={SIZE} />}
          </View>
          <View style={styles.texts}>
            <VelorText.SubtitleTwo>{title}</VelorText.SubtitleTwo>
            <Spacer.V spacing={1} />
            {subtitle ? <MarkdownNode TextComponent={VelorText.Caption}>{subtitle}</MarkdownNode> : null}
          </View>
        </View>
      ))}
    </VelorPadded>
  );
};

/**
 * The image box keeps its 20 plus a margin of 15 even when a reason has no image, so the texts of
 * all reasons start at the same offset. `flex: 1` confines long texts to the remaining width.
 */
const styles = StyleSheet.create({
  reason: { flexDirection: 'row', marginBottom: 20 },
  image: { ...SIZE, marginRight: 15 },
  texts: { flex: 1 },
});
