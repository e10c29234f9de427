/*
 * Shows each colour token as a bordered swatch beside its name, in the colours of the current
 * theme.
 */
import { View } from 'react-native';

import { Row } from '../layout/Layout';
import { VelorText } from '../text/Text';
import { useColor } from './colors';
import type { ColorToken } from './palettes';
import { tokens } from './tokens.data';

const Swatch = ({ token }: { token: ColorToken }) => (
  <Row style={{ gap: 12 }}>
    <View
      style={{
        width: 64,
        height: 24,
        borderWidth: 1,
        borderColor: useColor('surface.divider'),
        backgroundColor: useColor(token),
      }}
    />
    <VelorText.Caption>{token}</VelorText.Caption>
  </Row>
);

/**
 * The keys come from the token table, so a new token appears here by itself.
 */
const Tokens = () => (Object.keys(tokens) as ColorToken[]).map((token) => <Swatch key={token} token={token} />);

export const examples = { Tokens };
