/*
 * Shows fees as a column of bordered cards below a title and a Markdown subtitle. The page maps
 * each row to a card, and the card keeps the eyebrow, title and body for itself and passes the
 * rest of the row to the pill in its corner. Null rows leave the column empty.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Pill } from '../../../../design/widgets/basics/Pill';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { Border } from '../../widgets/Border';
import type { PageOf } from './types';

type OverviewPage = PageOf<'PricingAnnouncementPageOverview'>;
type OverviewRow = NonNullable<OverviewPage['rows']>[number];

/**
 * The flag picks both colours at once, so text and background stay a matching pair. A null flag
 * counts as false, and a null badge gives a pill with empty text.
 */
const Badge = ({ badge, badgeAccent }: Pick<OverviewRow, 'badge' | 'badgeAccent'>) => {
  const backgroundColor = useColor(badgeAccent ? 'surface.accent' : 'surface.divider');
  const color = useColor(badgeAccent ? 'accent.core' : 'text.secondary');
  return <Pill rounded text={badge ?? ''} overrideBackgroundColor={backgroundColor} overrideColor={color} />;
};

/**
 * Whatever isn't destructured by name here ends up in `badge`, so a field that the card itself
 * needs has to be taken out first.
 */
const PricingAnnouncementOverviewRow = ({ eyebrow, title, body, ...badge }: OverviewRow) => (
  <Border style={styles.card}>
    <View style={styles.head}>
      <VelorText.Caption color="accent.core">
        <VelorBold>{eyebrow}</VelorBold>
      </VelorText.Caption>
      <Badge {...badge} />
    </View>
    <VelorText.Heading3>{title}</VelorText.Heading3>
    <VelorText.Caption>{body}</VelorText.Caption>
  </Border>
);

/** Overview of changed and unchanged fees. */
export const PricingAnnouncementPageOverview = ({ title, subtitle, rows }: OverviewPage) => (
  <>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <Markdown baseTextComponent={VelorText.BodyTwo}>{subtitle}</Markdown>
    <View style={styles.cards}>
      {rows?.map((row, index) => (
        <PricingAnnouncementOverviewRow key={`${index} ${row.title}`} {...row} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: { padding: 16, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
