// Horizontal padding of the scrollable bar and of its tabs.
export const BAR_PADDING = 4;
export const TAB_PADDING = 16;

/** A bar under the tabs: its position and width for each tab. */
export type IndicatorBar = { width: number; left: number[]; stretch?: number[] };

const sumBefore = (widths: number[], place: number) => widths.slice(0, place).reduce((sum, width) => sum + width, 0);

/** The bars together are as wide as the current tab's label. */
export const barsUnderLabels = (tabWidths: number[]): IndicatorBar[] => {
  const labels = tabWidths.map((width) => Math.max(width - 2 * TAB_PADDING, 0));
  const left = tabWidths.map((_, place) => BAR_PADDING + TAB_PADDING + sumBefore(tabWidths, place));
  const shortest = Math.min(...labels);
  const rest = Math.max(...labels) - shortest;
  if (rest === 0) return [{ width: shortest, left }];
  // Two overlapping bars can cover any length in between without being stretched.
  if (rest < shortest) {
    const end = left.map((start, place) => start + labels[place]! - rest);
    return [
      { width: shortest, left },
      { width: rest, left: end },
    ];
  }
  const middle = tabWidths.map((width, place) => BAR_PADDING + sumBefore(tabWidths, place) + width / 2);
  return [{ width: 1, left: middle, stretch: labels }];
};
