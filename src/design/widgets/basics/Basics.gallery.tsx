import { View } from 'react-native';

import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { Disclosures } from './Disclosures';
import { Divider } from './Divider';
import { InfoBubble } from './InfoBubble';
import { EmphasisLine, Line, VerticalLine } from './Line';
import { Scrim } from './Scrim';
import { VelorLink } from './VelorLink';
import { VelorPadded } from './VelorPadded';
import { Spinner } from './VelorSpinner';

const Lines = () => (
  <>
    <Line verticalSpacing={2} />
    <EmphasisLine />
    <Spacer.V spacing={2} />
    <Row style={{ gap: 20 }}>
      <VerticalLine lineHeight={40} />
      <VerticalLine lineHeight={40} lineStyle="dashed" />
    </Row>
  </>
);

const explanation = (
  <>
    <InfoBubble.Header text="What it costs" />
    <InfoBubble.Text text="Nothing while you hold it." />
  </>
);

const Padded = () => (
  <VelorPadded>
    <VelorText.BodyOne>Kept off the edge by 20 points</VelorText.BodyOne>
  </VelorPadded>
);

const Explanations = () => (
  <>
    <VelorText.BodyOne>
      Before you go on, read the <VelorLink title="terms" href="https://example.com/terms" />.
    </VelorText.BodyOne>
    <Divider verticalSpacing={4} />
    <Row style={{ gap: 20, height: 40 }}>
      <InfoBubble text="See full disclosures">{explanation}</InfoBubble>
      <Divider.H />
      <InfoBubble shortDrawer>{explanation}</InfoBubble>
      <Divider.H />
      <InfoBubble.CTA text="Learn more">{explanation}</InfoBubble.CTA>
    </Row>
  </>
);

const Scrims = () => (
  <View style={{ height: 200, backgroundColor: '#5E8BFF' }}>
    <Scrim topHeight={60}>
      <VelorText.Heading2 color="text.onMedia">Readable on a picture</VelorText.Heading2>
    </Scrim>
  </View>
);

const LegalLinks = () => (
  <>
    <Disclosures />
    <Disclosures buttonText="Legal Disclosures" useLinkStyle overrideDisclosure="Rates can change at any time." />
  </>
);

export const examples = { Spinner, Lines, Padded, Explanations, Scrims, LegalLinks };
