import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorHighlight, VelorText } from '../../foundations/text/Text';
import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { InfoBubble, type InfoBubbleProps } from '../basics/InfoBubble';

type TitleProps = { text: ReactNode; useHeader?: boolean; highlighted?: boolean };

export const Title = memo(({ text, useHeader = false, highlighted = false }: TitleProps) => {
  const Variant = useHeader ? VelorText.Heading3 : VelorText.BodyOne;
  return <Variant color="text.primary">{highlighted ? <VelorHighlight>{text}</VelorHighlight> : text}</Variant>;
});

export const ListTitle = memo(({ text }: { text: ReactNode }) => (
  <VelorText.BodyOne color="text.primary">{text}</VelorText.BodyOne>
));

export const HighlightTitle = memo(({ text, useHeader = false }: Omit<TitleProps, 'highlighted'>) =>
  useHeader ? (
    <VelorText.Heading3 color="text.primary">{text}</VelorText.Heading3>
  ) : (
    <VelorText.SubtitleOne color="states.selected">{text}</VelorText.SubtitleOne>
  ),
);

export const ListSubtitle = memo(({ text, maxLines }: { text: ReactNode; maxLines?: number }) => (
  <VelorText.BodyTwo color="text.secondary" numberOfLines={maxLines} ellipsizeMode="tail">
    {text}
  </VelorText.BodyTwo>
));

type CaptionProps = { text: ReactNode; velorColor?: LegacyColor; maxLines?: number };

export const ListCaption = memo(({ text, velorColor = 'secondaryText', maxLines }: CaptionProps) => (
  <VelorText.Caption velorColor_DEPRECATED_PREFER_color={velorColor} numberOfLines={maxLines} ellipsizeMode="tail">
    {text}
  </VelorText.Caption>
));

export type ListTextProps = {
  title?: ReactNode;
  subtitle?: ReactNode;
  subtitleVelorColor?: LegacyColor;
  subtitleInfo?: InfoBubbleProps;
  icon?: ReactNode;
  center?: boolean;
  highlightTitle?: boolean;
  useHeader?: boolean;
  subTitleMaxNumLines?: number;
};

/** Title above a subtitle, at the start of most rows. */
export const ListText = memo(
  ({
    title,
    subtitle,
    subtitleVelorColor,
    subtitleInfo,
    icon,
    center = false,
    highlightTitle = false,
    useHeader = false,
    subTitleMaxNumLines,
  }: ListTextProps) => (
    <View style={[styles.text, !center && styles.stretched]}>
      <View style={styles.title}>
        {title ? (
          <>
            {highlightTitle ? <HighlightTitle text={title} useHeader={useHeader} /> : <ListTitle text={title} />}
            <Spacer.H spacing={1} />
          </>
        ) : null}
        {icon}
      </View>
      {subtitle ? (
        <>
          <Spacer.V spacing={1} />
          <Row>
            <ListCaption text={subtitle} velorColor={subtitleVelorColor} maxLines={subTitleMaxNumLines} />
            {subtitleInfo && (
              <>
                <Spacer.H spacing={1} />
                <InfoBubble {...subtitleInfo} />
                <Spacer.H spacing={4} />
              </>
            )}
          </Row>
        </>
      ) : null}
    </View>
  ),
);

const styles = StyleSheet.create({
  text: { flex: 1 },
  stretched: { alignSelf: 'stretch' },
  title: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
});
