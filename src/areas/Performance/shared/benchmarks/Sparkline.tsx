import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';

import { onVisibleLayout } from '../../../../core/hooks/useOnLayoutMeasurements';
import { useColor } from '../../../../design/foundations/theme/colors';
import { type LinearScale, toPixels } from '../../kit/linearScale';

interface SparklineProps {
  sparkline: { points: readonly { x: number; y: number }[] };
}

const width = 50;

const extent = (values: number[]) => [Math.min(...values), Math.max(...values)] as const;

/** Small line chart with a dashed line at zero. */
export const Sparkline = memo(({ sparkline: { points } }: SparklineProps) => {
  const [height, setHeight] = useState(0);
  const isLoss = (points.at(-1)?.y ?? 0) < 0;
  const stroke = useColor(isLoss ? 'states.danger' : 'states.success');
  const zeroLine = useColor('text.tertiary');

  // The dashed line at zero runs from x = 0 to 1 and must stay visible.
  const x: LinearScale = { domain: extent([0, 1, ...points.map((point) => point.x)]), range: [0, width] };
  const y: LinearScale = { domain: extent([0, ...points.map((point) => point.y)]), range: [height - 1, 1] };
  const path = points.map((point) => `${toPixels(x, point.x)},${toPixels(y, point.y)}`).join('L');
  const zero = toPixels(y, 0);
  return (
    <View style={styles.box} onLayout={onVisibleLayout((layout) => setHeight(layout.height))}>
      {height > 0 && (
        <Svg width={width} height={height}>
          <Line
            x1={toPixels(x, 0)}
            x2={toPixels(x, 1)}
            y1={zero}
            y2={zero}
            stroke={zeroLine}
            strokeWidth={1}
            strokeDasharray="2,2"
          />
          {path !== '' && <Path d={`M${path}`} fill="none" stroke={stroke} strokeWidth={1.5} strokeLinejoin="round" />}
        </Svg>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ box: { width, height: '100%' } });
