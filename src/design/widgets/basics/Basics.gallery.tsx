import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { EmphasisLine, Line, VerticalLine } from './Line';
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

const Padded = () => (
  <VelorPadded>
    <VelorText.BodyOne>Kept off the edge by 20 points</VelorText.BodyOne>
  </VelorPadded>
);

export const examples = { Spinner, Lines, Padded };
