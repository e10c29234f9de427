/*
 * Draws two sections of the index offering around a server-supplied picture. Headings are fixed
 * texts, while pictures and the volatility text come from the data.
 */
import { useWindowDimensions } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { WideDrawing } from '../../../../design/server/WideDrawing';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { DisclosureFootnote } from '../Footnote';
import type { SectionOf } from './types';

/**
 * Taken from one section's type and used for both, so their image fields must keep a compatible
 * shape.
 */
type Uris = SectionOf<'noAdvisoryFeesSection'>['section']['imageUri'];

/** Full-width picture. */
const Illustration = ({ imageUri }: { imageUri: Uris }) => {
  const { width } = useWindowDimensions();
  const uri = imageUri?.[useTheme().mode];
  // Without a URI for the current mode no picture is drawn, and the rest of the section stays.
  return uri ? <WideDrawing uri={uri} width={width} /> : null;
};

export const NoAdvisoryFees = ({ section }: SectionOf<'noAdvisoryFeesSection'>) => (
  <>
    <VelorText.Heading2 centered>No Advisory Fees</VelorText.Heading2>
    <Spacer.V spacing={5} />
    <Illustration imageUri={section.imageUri} />
  </>
);

/**
 * The texts and the footnote are padded separately, because the picture between them takes the
 * window's full width and would not fit in a padded block.
 */
export const ReducedVolatility = ({ section }: SectionOf<'reducedVolatilitySection'>) => (
  <>
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.Heading2 centered>Reduced Volatility</VelorText.Heading2>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne centered>{section.body}</VelorText.BodyOne>
    </VelorPadded>
    <Spacer.V spacing={2.5} />
    <Illustration imageUri={section.imageUri} />
    <VelorPadded horizontalOnly useFlex={false}>
      <DisclosureFootnote disclosure={section.disclosure} />
    </VelorPadded>
  </>
);
