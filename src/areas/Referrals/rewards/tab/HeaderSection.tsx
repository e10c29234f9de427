/*
 * Presents the promotion's heading and text in one of two layouts, between which byDesign chooses.
 * The legacy layout stacks the service's image or video above the text. The newer one ignores both
 * and lays a built-in drawing behind the content, with the history button on top.
 */
import { StyleSheet, View } from 'react-native';

import { useReferralAgreementUrl } from '../../../../core/links';
import { byDesign } from '../../../../design/foundations/byDesign';
import { LineDrawing } from '../../../../design/foundations/icons/LineDrawing';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { ServerImage } from '../../../../design/server/SduiImage';
import { VelorLink } from '../../../../design/widgets/basics/VelorLink';
import { HeaderImage } from '../../shared/HeaderImage';
import { cashReward } from '../drawings';
import { ViewHistoryButton } from './ViewHistoryButton';

type HeaderSectionProps = {
  heading?: string | null;
  subheading?: string | null;
  icon?: ServerImage | null;
  video?: ServerImage | null;
};

/**
 * A component of its own, so that the hook for the address runs inside it and both layouts can
 * place the link within a sentence.
 */
const SeeDetails = () => <VelorLink title="See Details." href={useReferralAgreementUrl()} />;

const LegacyHeaderImageSection = ({ heading, subheading, icon, video }: HeaderSectionProps) => (
  <>
    <Spacer.V spacing={8} />
    <HeaderImage icon={icon} video={video} />
    <Spacer.V spacing={6} />
    <VelorText.Heading1>{heading}</VelorText.Heading1>
    <Spacer.V spacing={3} />
    <VelorText.BodyOne>
      {subheading} <SeeDetails />
    </VelorText.BodyOne>
  </>
);

/**
 * The picture is positioned absolutely and takes up no room, so the margin of the texts has to
 * keep them clear of it.
 */
const PictureBehind = ({ heading, subheading }: HeaderSectionProps) => (
  <View>
    <View style={styles.picture}>
      <LineDrawing {...cashReward} width={PICTURE} height={PICTURE} preserveAspectRatio="none" />
    </View>
    <View style={styles.history}>
      <ViewHistoryButton />
    </View>
    <View style={styles.texts}>
      <VelorText.Heading1 centered>{heading}</VelorText.Heading1>
      <Spacer.V spacing={3} />
      <VelorText.BodyTwo centered>
        {subheading} <SeeDetails />
      </VelorText.BodyTwo>
    </View>
  </View>
);

/** Describes the promotion. */
export const HeaderSection = byDesign(LegacyHeaderImageSection, PictureBehind);

/**
 * Declared after its use, which works because the component reads it while rendering, once the
 * module has loaded.
 */
const PICTURE = 450;

/**
 * The picture starts at -50 and is 450 high, so it ends at 400, exactly where the texts begin.
 * Change these numbers together. The picture lets touches through, and the zIndex keeps the
 * history button above it.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: -50, alignSelf: 'center', pointerEvents: 'none' },
  history: { position: 'absolute', top: 12, right: 0, zIndex: 1 },
  texts: { marginTop: 400, alignItems: 'center' },
});
