import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useMemo, useRef } from 'react';
import { Platform, type ScrollViewInstance, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import { describeCourse } from '../data/describeCourse';
import type { PerformanceRow } from '../data/performanceRow';
import type { PeriodKey } from '../data/periods';
import { getPrimarySeries, type UniChartSeries } from '../data/series';
import { measureChart, type UniChartGeometry } from './geometry';
import { SquareGridBackground } from './SquareGridBackground';
import { UniChartNavigation } from './UniChartNavigation';
import { UniChartPeriodBar } from './UniChartPeriodBar';
import { UniChartPlot } from './UniChartPlot';
import { type UniChartView, UniChartViewsMenu } from './UniChartViewsMenu';
import { useExpandingStyle, useExpansion } from './useExpansion';

export interface UniChartProps {
  series: readonly UniChartSeries[];
  header?: ReactNode | ((state: { expanded: boolean }) => ReactNode);
  currentPeriod?: PeriodKey;
  periodOptions: readonly PeriodKey[];
  onSelectPeriod: (period: PeriodKey) => void;
  /** Text above the finger. As a separate element it updates without re-rendering the chart. */
  tooltipText?: ReactNode;
  onScrub?: (row: PerformanceRow) => void;
  onFinishScrub?: () => void;
  accentColor?: string;
  geometryOverrides?: Partial<UniChartGeometry>;
  initialExpanded?: boolean;
  expandable?: boolean;
  /** Whether the expanded chart goes back into the page or leaves the screen. */
  dismissStyle?: 'collapse' | 'go_back';
  /** Called instead of expanding in place. */
  customExpand?: () => void;
  onExpand?: () => void;
  onCollapse?: () => void;
  expandedNavigationTitle?: string;
  legend?: ReactNode;
  startDateText?: string;
  endDateText?: string;
  viewOptions?: readonly UniChartView[];
  onSelectView?: (type: string) => void;
  /** Number format of the grid labels, such as "$0,00.00". */
  gridLegendFormat?: string;
  /** Retries the request. Set when there is nothing to draw because loading failed. */
  onRetry?: () => void;
}

const DateEnd = ({ children }: { children: string }) => (
  <VelorText.Caption style={styles.date}>{children}</VelorText.Caption>
);

const DateRow = ({ start, end }: { start?: string; end?: string }) => {
  const dash = <View style={[styles.dash, { backgroundColor: useColor('text.secondary') }]} />;
  if (!start || !end) return null;
  return (
    <>
      <Row>
        {dash}
        <Spacer.H spacing={2} />
        <DateEnd>{start}</DateEnd>
      </Row>
      <Row>
        <DateEnd>{end}</DateEnd>
        <Spacer.H spacing={2} />
        {dash}
      </Row>
    </>
  );
};

const PeriodBarFades = () => {
  const solid = useColor('surface.Z0');
  const clear = useColor('surface.Z0', 0);
  const fade = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
  return (
    <>
      <LinearGradient {...fade} colors={[solid, clear]} style={[styles.fade, { left: 0 }]} />
      <LinearGradient {...fade} colors={[clear, solid]} style={[styles.fade, { right: 0 }]} />
    </>
  );
};

const ChartFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.failed}>
    <VelorText.BodyTwo color="text.secondary">We couldn’t load this chart.</VelorText.BodyTwo>
    <View>
      <Buttons.Link text="Try Again" onPress={onRetry} />
    </View>
  </View>
);

const statusBarPadding = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0;

/** Chart of the balance over time: a card that can expand to full screen. */
export const UniChart = ({
  series,
  header,
  currentPeriod,
  periodOptions,
  onSelectPeriod,
  tooltipText,
  onScrub,
  onFinishScrub,
  accentColor,
  geometryOverrides,
  initialExpanded = false,
  expandable = true,
  dismissStyle = 'collapse',
  customExpand,
  onExpand,
  onCollapse,
  expandedNavigationTitle,
  legend,
  startDateText,
  endDateText = 'Today',
  viewOptions = [],
  onSelectView,
  gridLegendFormat,
  onRetry,
}: UniChartProps) => {
  const expansion = useExpansion({ initialExpanded, customExpand, onExpand, onCollapse });
  const { expanded, expandedCurve } = expansion;
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const sizes = useMemo(
    () => measureChart({ width: window.width, height: window.height, top, bottom }, expanded, geometryOverrides),
    [window.width, window.height, top, bottom, expanded, geometryOverrides],
  );
  const { chartHeaderHeight, tooltipHeight, finalChartWidthCollapsed, gridSquareSize } = sizes;

  const themeAccent = useColor('accent.core');
  const accent = accentColor ?? themeAccent;
  const background = useColor('surface.background');
  const divider = useColor('surface.divider');
  const noDivider = useColor('surface.divider', 0);
  const raised = useColor('surface.Z0');
  const transparent = useColor('surface.Z0', 0);

  const widgetStyle = useExpandingStyle(expandedCurve, {
    height: [sizes.collapsedHeight, window.height + statusBarPadding],
    paddingHorizontal: [sizes.containerPaddingHorizontal, 0],
  });
  const frameStyle = useExpandingStyle(expandedCurve, {
    borderWidth: [1, 0],
    borderColor: [divider, noDivider],
    paddingTop: [0, sizes.expandedNavigationHeight],
  });
  const headerStyle = useExpandingStyle(expandedCurve, {
    paddingHorizontal: [16, 20],
    height: [chartHeaderHeight.collapsed, chartHeaderHeight.expanded],
  });
  const plotStyle = useExpandingStyle(expandedCurve, {
    width: [finalChartWidthCollapsed, window.width],
    height: [sizes.chartHeight.collapsed + tooltipHeight, sizes.finalChartHeightExpanded + tooltipHeight],
  });
  const dateStyle = useExpandingStyle(expandedCurve, { opacity: [0, 1], height: [0, gridSquareSize - 1] });
  const barStyle = useExpandingStyle(expandedCurve, {
    top: [0, sizes.barShift],
    width: [finalChartWidthCollapsed, sizes.expandedBarWidth],
    borderRadius: [8, 100],
    backgroundColor: [transparent, raised],
  });
  const shadowStyle = useExpandingStyle(expandedCurve, { opacity: [0, 1] });

  const views = useToggle();
  const periodScroller = useRef<ScrollViewInstance>(null);
  const selectView = (type: string) => {
    onSelectView?.(type);
    periodScroller.current?.scrollTo({ x: 0, animated: true });
    views.toggle();
  };
  const toggle = () => {
    if (!expanded) return expansion.expand();
    if (views.isOpen) views.toggle();
    expansion.collapse();
  };

  return (
    <Animated.View
      onLayout={expansion.onLayout}
      style={[
        styles.widget,
        { width: window.width, backgroundColor: background },
        expanded && { position: Platform.OS === 'ios' ? 'absolute' : 'relative', top },
        widgetStyle,
        expansion.positionStyle,
      ]}
    >
      <Animated.View style={[styles.frame, frameStyle]}>
        <SquareGridBackground
          expanded={expanded}
          gridSize={sizes.gridSize}
          gridSquareSize={gridSquareSize}
          width={sizes.finalChartWidth}
          height={window.height}
          abovePlot={sizes.abovePlot}
        />
        <Animated.View style={[styles.header, headerStyle]}>
          <View style={[styles.clearing, { backgroundColor: background, boxShadow: `0 0 30px 10px ${background}` }]}>
            {typeof header === 'function' ? header({ expanded }) : header}
          </View>
        </Animated.View>
        <Animated.View style={plotStyle}>
          {onRetry ? (
            <ChartFailed onRetry={onRetry} />
          ) : (
            <LabelledImage text={currentPeriod ? describeCourse(currentPeriod, getPrimarySeries(series)?.data) : ''}>
              <UniChartPlot
                series={series}
                sizes={sizes}
                accentColor={accent}
                tooltipText={tooltipText}
                onScrub={onScrub}
                onFinishScrub={onFinishScrub}
                gridLegendFormat={gridLegendFormat}
              />
            </LabelledImage>
          )}
        </Animated.View>
        <Animated.View style={[styles.dates, dateStyle]}>
          <DateRow start={startDateText} end={endDateText} />
        </Animated.View>
        {expanded && <View style={[styles.legend, { height: gridSquareSize - 1 }]}>{legend}</View>}
        <Animated.View style={[styles.bar, { height: sizes.actionBarHeight }, barStyle]}>
          <Animated.View style={[styles.barShadow, shadowStyle]} />
          {expanded && viewOptions.length > 0 && (
            <UniChartViewsMenu viewOptions={viewOptions} onSelectView={selectView} {...views} />
          )}
          <View style={[styles.periods, expanded && styles.roundPeriods]}>
            <UniChartPeriodBar
              periodOptions={periodOptions}
              currentPeriod={currentPeriod}
              onSelectPeriod={onSelectPeriod}
              accentColor={accent}
              expanded={expanded}
              scroller={periodScroller}
            />
            {expanded && <PeriodBarFades />}
          </View>
        </Animated.View>
        <UniChartNavigation
          expanded={expanded}
          expandedCurve={expandedCurve}
          height={sizes.expandedNavigationHeight}
          title={expandedNavigationTitle}
          expandable={expandable}
          dismissStyle={dismissStyle}
          onToggle={toggle}
        />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  widget: { overflow: 'hidden' },
  frame: { flex: 1, borderRadius: 4, overflow: 'hidden' },
  header: { justifyContent: 'center' },
  // Fades out the grid lines around the figures.
  clearing: { alignSelf: 'flex-start' },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', overflow: 'hidden' },
  date: { opacity: 0.6 },
  dash: { width: 12, height: 1, opacity: 0.6 },
  legend: { marginTop: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  barShadow: {
    ...StyleSheet.absoluteFill,
    borderRadius: 100,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.1)',
    pointerEvents: 'none',
  },
  periods: { flex: 1, height: '100%' },
  roundPeriods: { borderRadius: 56, overflow: 'hidden' },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 16, pointerEvents: 'none' },
});
