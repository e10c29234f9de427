import { useCallback, useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { useTrackEvent } from '../../../../../core/analytics/facade';
import type { ColorToken } from '../../../../../design/foundations/theme/palettes';
import { Adjustable } from '../../../../../design/widgets/basics/Adjustable';
import { Spinner } from '../../../../../design/widgets/basics/VelorSpinner';
import { useScrub } from '../../../kit/useScrub';
import type { Projection } from '../useProjections';
import { Chart } from './Chart';
import { formatProjected, Label } from './Label';
import { calculateRangeOfShifts, getAgeIndex } from './placement';
import { Slider } from './Slider';

interface WealthCalculatorChartProps {
  height: number;
  ideal?: Projection;
  current?: Projection;
  label?: { idealLabel?: string | null; currentLabel?: string | null } | null;
  currentAge: number;
  timeSliderPrefix: string;
  setAge: (age: number) => void;
  setIdealPortfolioValue: (value: number | undefined) => void;
}

const AGE_SLIDER_HEIGHT = 40;
const AGE_BUTTON_WIDTH = 100;
const defaultWidth = { label: 212, chart: 400 };
/** Top of the scale until both projections have loaded. */
const DEFAULT_TOP = 5_000_000;

const lastValue = (points: Projection) => points.at(-1)?.y ?? 0;

/** Chart of two projections. Dragging across it selects the year. */
export const WealthCalculatorChart = ({
  height,
  ideal,
  current,
  label,
  currentAge,
  timeSliderPrefix,
  setAge,
  setIdealPortfolioValue,
}: WealthCalculatorChartProps) => {
  const trackEvent = useTrackEvent();
  const [width, setWidth] = useState<number>();
  const [labelWidth, setLabelWidth] = useState(defaultWidth.label);
  const [chosen, setChosen] = useState<number>();
  const count = ideal?.length ?? 0;
  const shiftIndex = chosen ?? Math.floor((ideal ?? current ?? []).length / 2);
  const shifts = useMemo(
    () => calculateRangeOfShifts(labelWidth, AGE_BUTTON_WIDTH, width ?? defaultWidth.chart, ideal ? count : 1),
    [labelWidth, width, ideal, count],
  );
  const shift = shifts[shiftIndex];
  const age = getAgeIndex(shifts, shiftIndex, currentAge);
  const idealPoint = ideal?.[shiftIndex];
  const idealValue = idealPoint && (idealPoint.y ?? 0);

  useEffect(() => setAge(age), [setAge, age]);
  useEffect(() => setIdealPortfolioValue(idealValue), [setIdealPortfolioValue, idealValue]);

  const indexAt = useCallback(
    (x: number, y: number) => {
      'worklet';
      if (!width || x < 0 || x > width || y < 0 || y > height + AGE_SLIDER_HEIGHT) return undefined;
      const index = Math.floor((x / width) * count);
      return index < count ? index : undefined;
    },
    [width, height, count],
  );
  const { gesture } = useScrub({
    indexAt,
    onStart: () => void trackEvent('tapped-wealth-portfolio-future-slider'),
    onScrub: setChosen,
    testID: 'wealth-chart',
  });

  if (!shift) return <Spinner height={height + AGE_SLIDER_HEIGHT} />;

  // A heading that wraps moves the chart, but leaves it as wide.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width === width) return;
    setWidth(layout.width);
    setChosen(undefined);
  };
  const currentPoint = current?.[shiftIndex];
  const accent: ColorToken = 'accent.core';
  const values = [
    ...(idealPoint ? [{ value: idealPoint.y ?? 0, label: label?.idealLabel || 'Label', color: accent }] : []),
    ...(currentPoint
      ? [{ value: currentPoint.y ?? 0, label: label?.currentLabel || 'Label', color: 'text.secondary' as const }]
      : []),
  ];
  return (
    <Adjustable
      name={timeSliderPrefix.trim()}
      value={shiftIndex}
      text={[age, ...values.map((each) => `${each.label} ${formatProjected(each.value)}`)].join(', ')}
      min={0}
      max={count - 1}
      onChange={setChosen}
    >
      <GestureDetector gesture={gesture}>
        <View onLayout={measure}>
          <View style={styles.untouchable}>
            <Label setWidth={setLabelWidth} leftShift={shift.labelShift} values={values} />
            {width ? (
              <Chart
                width={width}
                height={height}
                minX={0}
                maxX={count}
                minY={0}
                maxY={ideal && current ? Math.max(lastValue(ideal), lastValue(current)) : DEFAULT_TOP}
                idealPortfolio={ideal}
                currentPortfolio={current}
                targetTimeHorizon={shift.timeHorizon}
              />
            ) : (
              <Spinner height={height} />
            )}
            <Slider
              value={age}
              prefix={timeSliderPrefix}
              leftShift={shift.ageButtonShift}
              buttonWidth={AGE_BUTTON_WIDTH}
              sliderHeight={AGE_SLIDER_HEIGHT}
            />
          </View>
        </View>
      </GestureDetector>
    </Adjustable>
  );
};

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
