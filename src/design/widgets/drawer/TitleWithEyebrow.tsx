import { View } from 'react-native';

import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';

type TitleWithEyebrowProps = { eyebrow: string; title: string; spacing?: number };

/** For the `title` of a drawer: adds a short line above it in the accent colour. */
export const TitleWithEyebrow = ({ eyebrow, title, spacing = 1 }: TitleWithEyebrowProps) => (
  <View>
    <VelorText.SubtitleTwo color="accent.core">{eyebrow}</VelorText.SubtitleTwo>
    <Spacer.V spacing={spacing} />
    <VelorText.Heading2>{title}</VelorText.Heading2>
  </View>
);
