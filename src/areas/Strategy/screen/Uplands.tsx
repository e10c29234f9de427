/*
 * Shows a fixed announcement of a strategy that is yet to launch. The copy is written in the
 * components, which take no data from the service, and the page places a title bar in its header
 * slot and the text in its body.
 */
import { StyleSheet } from 'react-native';

import { InlineText, VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { useMakeTextStyles } from '../../../design/foundations/text/textStyles';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Page } from '../../../design/widgets/page/Page';

/**
 * Accepts a plain string only, so the first paragraph, which nests italic text, uses VelorText
 * directly.
 */
const Text = ({ children }: { children: string }) => (
  <VelorText.BodyOne color="text.secondary">{children}</VelorText.BodyOne>
);

/**
 * The fragment adds no view of its own, so the surrounding VelorParagraph lays out the title and
 * the text.
 */
const Trait = ({ title, text }: { title: string; text: string }) => (
  <>
    <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
    <Text>{text}</Text>
  </>
);

/**
 * The sentence after "Coming Soon:" is a quoted string because JSX drops whitespace at line
 * breaks, and its leading space would be lost.
 */
const Uplands = () => {
  const emphasis = useMakeTextStyles({ baseStyle: 'subtitle-1' });
  return (
    <VelorPadded>
      <VelorParagraph>
        <VelorText.BodyOne color="text.secondary">
          <InlineText style={[emphasis, styles.soon]}>Coming Soon:</InlineText>
          {' Our U.S. small/mid cap stock strategy, called Uplands.'}
        </VelorText.BodyOne>
        <Text>The goal? To invest and grow your capital in the next crop of shining stars.</Text>
        <Text>With Uplands, your capital will be:</Text>
        <Trait
          title="Opportunistic"
          text="Invested in companies seeing unique dislocations or favorable risk/reward setups in the market."
        />
        <Trait
          title="Small/Mid Cap Focused"
          text="Concentrated in smaller stocks that are off the typical investor’s radar."
        />
        <Trait
          title="Discretionary"
          text="Managed by our Chief Investment Officer and Investment Team using bottoms-up, fundamental research and analysis."
        />
        <Text>Stay tuned for our launch announcement.</Text>
      </VelorParagraph>
    </VelorPadded>
  );
};

/** Announcement of a strategy before its launch. */
export const UplandsPage = () => (
  <Page
    showAnnouncement
    fixedHeader={false}
    Header={
      <VelorPadded horizontalOnly useFlex={false}>
        <AppBar.MultiRow title="Velor Uplands" />
      </VelorPadded>
    }
    Body={<Uplands />}
  />
);

/**
 * Comes after the emphasis style in the array, so the italic wins over a font style set there.
 */
const styles = StyleSheet.create({ soon: { fontStyle: 'italic' } });
