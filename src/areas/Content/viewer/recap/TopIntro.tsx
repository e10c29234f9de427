/*
 * Opens the recap with a video banner, a title and a description that unfolds. Autoplay is decided
 * by the recap context and not by the section's data. The description is a rich text document:
 * while folded, a copy cut down to the first node is rendered, and the full document takes its
 * place when the reader asks for more. Taps on the toggle and on the play chip are tracked through
 * the same hook.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { UiContentPortfolioRecapSectionTopIntroFieldsFragment } from '../../../../graphql/generated/operations';
import { useGoBack } from '../../../../navigation/hooks';
import { ContentfulRichTextRender } from '../../../../sdui/richText/ContentfulRichTextRender';
import type { RichText } from '../../../../sdui/richText/types';
import { isJsonObject } from '../../../../utils/json';
import { PlayButtonChip } from '../../../VideoTour/shared/PlayButtonChip';
import { VideoBanner } from '../../../VideoTour/shared/VideoBanner';
import { useContentInteractionContextTrackTap } from '../../shared/tapContext';
import { usePortfolioRecapContext } from './recapContext';

/**
 * The shape of `json` is checked at run time; anything without a `content` array counts as empty,
 * so callers can rely on an array.
 */
const nodesOf = ({ json }: RichText) => (isJsonObject(json) && Array.isArray(json.content) ? json.content : []);

/**
 * Wraps the first node in a new document, since the renderer expects a whole one. `slice` copies,
 * so the original stays intact for unfolding: of three nodes the copy has one. It carries no
 * linked assets.
 */
const firstNodeOf = (richText: RichText): RichText => ({
  json: { nodeType: 'document', data: {}, content: nodesOf(richText).slice(0, 1) },
  links: { assets: [] },
});

/** Shows the first paragraph, and the others on request. */
const CollapsableDescription = ({ richText }: { richText?: RichText | null }) => {
  const trackTap = useContentInteractionContextTrackTap();
  const [isCollapsed, setIsCollapsed] = useState(true);
  const nodes = richText ? nodesOf(richText) : [];
  // Without nodes there is neither text nor toggle. The check has to follow the hooks above.
  if (!richText || nodes.length === 0) return null;
  // Both directions are tracked under the same name, unfolding as well as folding.
  const toggle = () => {
    setIsCollapsed(!isCollapsed);
    trackTap('portfolio_recap_toggle_intro_body_read_more');
  };
  const Chevron = isCollapsed ? VelorIcon.ChevronDown : VelorIcon.ChevronUp;
  // The toggle needs at least two nodes; with one, the folded and the full text would hold the
  // same.
  return (
    <>
      <ContentfulRichTextRender richText={isCollapsed ? firstNodeOf(richText) : richText} />
      {nodes.length > 1 && (
        <PressableOpacityV2 onPress={toggle} aria-expanded={!isCollapsed} style={styles.toggle}>
          <Chevron width={12} height={12} />
          <VelorText.Overline>{isCollapsed ? 'Read More' : 'View Less'}</VelorText.Overline>
        </PressableOpacityV2>
      )}
    </>
  );
};

type Section = UiContentPortfolioRecapSectionTopIntroFieldsFragment;

export const TopIntro = ({ section: { title, body, videoUrl, chipLabel } }: { section: Section }) => {
  const goBack = useGoBack();
  const trackTap = useContentInteractionContextTrackTap();
  // Off unless a provider above turns it on, as the context defaults to an empty object.
  const { autoplayVideo = false } = usePortfolioRecapContext();
  // This is a component and not an element. React remounts a component when its function is a new
  // one, so the memo keeps the same function until the label or `trackTap` changes. An empty label
  // falls back to "Watch" too, because of `||`.
  const PlayChip = useMemo(
    () =>
      ({ onPress }: { onPress: () => void }) => (
        <PlayButtonChip
          onPress={onPress}
          mediaButtonLabel={chipLabel || 'Watch'}
          onTapTrack={() => trackTap('play_button_chip')}
        />
      ),
    [chipLabel, trackTap],
  );
  return (
    <>
      <VideoBanner
        videoUrl={videoUrl ?? ''}
        autoplay={autoplayVideo}
        playButtonChip={PlayChip}
        onExit={() => goBack()}
        entryPoint="portfolio_recap"
        contentId=""
      />
      <View style={styles.text}>
        <VelorText.Heading2>{title}</VelorText.Heading2>
        <Spacer.V spacing={2} />
        <CollapsableDescription richText={body?.richText} />
      </View>
    </>
  );
};

/**
 * The toggle's `minHeight` of 44 keeps it easy to hit, although its icon measures only 12.
 */
const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 28 },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
});
