/** The sizes of the universal chart in points. */
export interface UniChartGeometry {
  expandedNavigationHeight: number;
  /** Least number of grid squares across the width. */
  gridSize: number;
  chartHeaderHeight: { expanded: number; collapsed: number };
  chartHeight: { collapsed: number };
  actionBarHeight: number;
  tooltipHeight: number;
  tooltipWidth: number;
  containerPaddingHorizontal: number;
}

const defaultGeometry: UniChartGeometry = {
  expandedNavigationHeight: 48,
  gridSize: 8,
  chartHeaderHeight: { expanded: 146, collapsed: 126 },
  chartHeight: { collapsed: 110 },
  actionBarHeight: 54,
  tooltipHeight: 24,
  tooltipWidth: 90,
  containerPaddingHorizontal: 0,
};

export interface Screen {
  width: number;
  height: number;
  top: number;
  bottom: number;
}

const frameBorders = 2;
// A wide screen has more squares, not larger ones: the plot keeps half a square free above and below the line.
const largestSquare = 60;
// Period bar of an expanded chart, and the margins beside and below it.
const bar = { width: 320, margin: 12 };

/** All sizes of a chart on a screen, collapsed or expanded. */
export const measureChart = (screen: Screen, expanded: boolean, overrides?: Partial<UniChartGeometry>) => {
  const geometry = { ...defaultGeometry, ...overrides };
  const { tooltipHeight, actionBarHeight, chartHeaderHeight, expandedNavigationHeight } = geometry;
  const finalChartWidthCollapsed = screen.width - 2 * geometry.containerPaddingHorizontal - frameBorders;
  const finalChartWidth = expanded ? screen.width : finalChartWidthCollapsed;
  const gridSize = Math.max(geometry.gridSize, Math.ceil((finalChartWidth + frameBorders) / largestSquare));
  const gridSquareSize = Math.floor((finalChartWidth + frameBorders) / gridSize);

  const abovePlot = expandedNavigationHeight + chartHeaderHeight.expanded + tooltipHeight;
  // The period bar hangs half a square below the legend.
  const barShift = finalChartWidth / gridSize / 2;
  const belowPlot = 2 * gridSquareSize + barShift + actionBarHeight;
  const room = screen.height - screen.top - screen.bottom - abovePlot - belowPlot - bar.margin - 1;
  // On a small phone the plot gives up whole rows of the grid, so that the period bar stays on the screen.
  const gridRows = Math.max(1, Math.min(gridSize - 1, Math.floor(room / gridSquareSize)));
  const finalChartHeightExpanded = gridSquareSize * gridRows + 1;

  return {
    ...geometry,
    gridSize,
    finalChartWidthCollapsed,
    finalChartWidth,
    gridSquareSize,
    gridRows,
    abovePlot,
    barShift,
    expandedBarWidth: Math.min(bar.width, screen.width - 2 * bar.margin),
    finalChartHeightExpanded,
    plotHeight: expanded ? finalChartHeightExpanded : geometry.chartHeight.collapsed,
    /** Position of the axis labels. */
    labelColumn: expanded ? gridSquareSize : 0,
    collapsedHeight:
      chartHeaderHeight.collapsed + tooltipHeight + geometry.chartHeight.collapsed + actionBarHeight + frameBorders,
  };
};

export type ChartSizes = ReturnType<typeof measureChart>;
