import { line } from 'd3-shape';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line as Segment } from 'react-native-svg';

import { VelorText } from '../../../../../design/foundations/text/Text';
import { useColor } from '../../../../../design/foundations/theme/colors';
import { Line } from '../../../kit/Line';
import { type LinearScale, toPixels } from '../../../kit/linearScale';
import type { Projection } from '../useProjections';
import { formatProjected } from './Label';
import { getAmountScale } from './placement';

interface ChartProps {
  width: number;
  height: number;
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
  idealPortfolio?: Projection;
  currentPortfolio?: Projection;
  targetTimeHorizon: number;
}

const inset = { top: 15, bottom: 25 };
const lineHeight = 17;
const gridStart = 36;
const dotRadius = 6;

const pathOf = (points: Projection, x: LinearScale, y: LinearScale) =>
  line<Projection[number]>(
    (point) => toPixels(x, point.x),
    (point) => toPixels(y, point.y),
  )([...points]) ?? '';

const Dot = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <>
    <Circle cx={x} cy={y} r={dotRadius} fill={color} />
    <Circle cx={x} cy={y} r={dotRadius / 2} fill="white" />
  </>
);

const CustomTickLine = ({ y, width }: { y: number; width: number }) => (
  <Segment x1={gridStart} x2={width} y1={y} y2={y} stroke={useColor('text.tertiary')} strokeOpacity={0.3} />
);

type LinesProps = Omit<ChartProps, 'targetTimeHorizon'>;

const scalesOf = ({ width, height, minX, maxX, minY, maxY }: LinesProps) => {
  const { top, ticks } = getAmountScale(maxY);
  const x: LinearScale = { domain: [minX, maxX], range: [0, width] };
  const y: LinearScale = { domain: [minY, top], range: [height - inset.bottom, inset.top] };
  return { x, y, ticks };
};

/** Parts that don't change while the horizon moves. */
const Lines = memo((props: LinesProps) => {
  const { width, height, idealPortfolio, currentPortfolio } = props;
  const { x, y, ticks } = scalesOf(props);
  const accent = useColor('accent.core');
  const other = useColor('text.secondary');
  const axis = useColor('text.tertiary');
  const background = useColor('surface.background');
  const foot = height - inset.bottom;
  return (
    <>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        {ticks.map((tick) => (
          <CustomTickLine key={tick} y={toPixels(y, tick)} width={width} />
        ))}
        <Segment x1={0} x2={width} y1={foot} y2={foot} stroke={axis} />
      </Svg>
      {ticks.map((tick) => (
        <VelorText.Caption
          key={tick}
          color="text.tertiary"
          // The lowest label stands below its line, as the projections start above it.
          style={[
            styles.amount,
            { top: toPixels(y, tick) + (tick ? -lineHeight / 2 : 4), backgroundColor: background },
          ]}
        >
          {formatProjected(tick)}
        </VelorText.Caption>
      ))}
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        {idealPortfolio && <Line path={pathOf(idealPortfolio, x, y)} stroke={accent} />}
        {currentPortfolio && <Line path={pathOf(currentPortfolio, x, y)} stroke={other} />}
      </Svg>
    </>
  );
});

/** Two projections over the years to come, with the chosen year marked on both. */
export const Chart = ({ targetTimeHorizon, ...lines }: ChartProps) => {
  const { width, height, idealPortfolio, currentPortfolio } = lines;
  const { x, y } = scalesOf(lines);
  const accent = useColor('accent.core');
  const other = useColor('text.secondary');
  const markedX = toPixels(x, targetTimeHorizon);
  const heightOf = (points: Projection) => toPixels(y, points[targetTimeHorizon]?.y ?? 0);
  return (
    <View style={{ width, height }}>
      <Lines {...lines} />
      <Svg
        width={width + 2 * dotRadius}
        height={height}
        viewBox={`${-dotRadius} 0 ${width + 2 * dotRadius} ${height}`}
        style={styles.marker}
      >
        <Segment
          x1={markedX}
          x2={markedX}
          y1={height - inset.bottom}
          y2={inset.top}
          stroke={useColor('states.placeholder')}
        />
        {idealPortfolio && <Dot x={markedX} y={heightOf(idealPortfolio)} color={accent} />}
        {currentPortfolio && <Dot x={markedX} y={heightOf(currentPortfolio)} color={other} />}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  amount: { position: 'absolute', left: 12, paddingRight: 4 },
  // Today's dots stand on the edge.
  marker: { position: 'absolute', top: 0, left: -dotRadius },
});
