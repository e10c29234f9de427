import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Shape, LineDrawing } from '../../../design/foundations/icons/LineDrawing';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { SummaryMissingReason } from '../../../graphql/generated/schema';

const box = [64, 64] as const;

const calendar: Shape[] = [
  { d: 'M12 10H52A4 4 0 0 1 56 14V54A4 4 0 0 1 52 58H12A4 4 0 0 1 8 54V14A4 4 0 0 1 12 10Z', fill: 'ground' },
  { d: 'M12 10H52A4 4 0 0 1 56 14V20H8V14A4 4 0 0 1 12 10Z', fill: 'accent' },
  { d: 'M20 6V14M44 6V14', stroke: 'line', width: 2 },
];

/** Moon and stars. */
const closed: Shape[] = [
  { d: 'M32 4A28 28 0 1 1 31.9 4Z', fill: 'ground' },
  { d: 'M36 15A17 17 0 1 0 49 38A15 15 0 0 1 36 15Z', fill: 'accent' },
  { d: 'M46 18V24M43 21H49M52 29V32M50.5 30.5H53.5', stroke: 'line', width: 1.5 },
];

const Today = () => {
  const [day] = useState(() => new Date().getDate());
  return (
    <View>
      <LineDrawing shapes={calendar} box={box} />
      <View style={styles.day}>
        <VelorText.Heading3>{day}</VelorText.Heading3>
      </View>
    </View>
  );
};

type Props = { mainText?: string | null; additionalText?: string | null; reason?: SummaryMissingReason | null };

/** Replaces a missing commentary with the reason for it. */
export const MarketSummaryEmptyState = ({ mainText, additionalText, reason }: Props) => (
  <View style={styles.column}>
    {reason === 'MarketClosedToday' ? <LineDrawing shapes={closed} box={box} /> : <Today />}
    <Spacer.V spacing={3} />
    <VelorText.BodyTwo centered color="text.secondary">
      {mainText}
    </VelorText.BodyTwo>
    {additionalText ? (
      <>
        <Spacer.V spacing={3} />
        <VelorText.Caption centered color="text.tertiary">
          {additionalText}
        </VelorText.Caption>
      </>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  day: { position: 'absolute', top: 16, bottom: 4, left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
});
