/*
 * Checks the numeric side of the chart: layout sizes, axis labels, texts for changes, and the
 * scales that place the line and the dot. Sizes from measureChart feed makeScales, as in the chart
 * itself, so a change to the geometry can also fail the tests of the scales.
 */
import { makeSeries } from '../data/series';
import { makeAxisLabels } from './axisLabels';
import { changeText, dollarMagnitude, percentMagnitude } from './deltaTexts';
import { measureChart } from './geometry';
import { heightAt, indexAt, makeScales } from './scales';

const phone = { width: 390, height: 844, top: 0, bottom: 0 };

test('the period bar of the expanded chart fits on every screen', () => {
  const screens = [phone, { ...phone, top: 47, bottom: 34 }, { ...phone, width: 375, height: 667 }];
  const rows = [...screens, { width: 320, height: 568, top: 20, bottom: 0 }].map((screen) => {
    const sizes = measureChart(screen, true);
    // Adds up the expanded layout from the top of the screen to the foot of the action bar. The
    // 320 by 568 screen gives 20 + 218 + 161 + 80 + 20 + 54 = 553.
    const foot =
      screen.top +
      sizes.abovePlot +
      sizes.finalChartHeightExpanded +
      2 * sizes.gridSquareSize +
      sizes.barShift +
      sizes.actionBarHeight;
    expect(foot).toBeLessThanOrEqual(screen.height - screen.bottom);
    expect(sizes.expandedBarWidth).toBeLessThan(screen.width);
    return sizes.gridRows;
  });
  // 7 is the upper limit, one less than the 8 squares across; the two smaller screens give up
  // rows.
  expect(rows).toEqual([7, 7, 5, 4]);
});

test.each([
  [[944, 1216], '1.24K 1.19K 1.15K 1.10K 1.06K 1.01K 967.51', undefined],
  [[0, 7000], '7.6K 6.4K 5.3K 4.1K 2.9K 1.8K 605.1', undefined],
  [[0, 7000], '$7,581 $6,419 $5,256 $4,093 $2,931 $1,768 $605', '$0,00'],
  [[0, 0.07], '7.6% 6.4% 5.3% 4.1% 2.9% 1.8% 0.6%', '%0,00.0'],
])('the axis from %j reads %s', ([low = 0, high = 0], labels, format) => {
  // The range is that of a plot 344 high with squares of 49, so the first label lies half a square
  // above the domain: 7000 * 319.5 / 295 is about 7581. Whole thousands would read 8K 6K 5K there,
  // distinct but uneven, so one decimal is used.
  const y = { domain: [low, high], range: [319.5, 24.5] } as const;
  expect(makeAxisLabels(y, 49, 7, format).join(' ')).toBe(labels);
});

test.each([
  [-1234.5, -0.0123, '$1,234.50 (1.23%)'],
  [0, 0, '$0.00 (0.00%)'],
  [120, -0.0123, '$120.00 (-1.23%)'],
  [-120, 0.0123, '$120.00 (+1.23%)'],
  [120, -0.00001, '$120.00 (0.00%)'],
])('a change of %d dollars and %d reads %s', (changeDollars, changePercent, text) =>
  expect(changeText({ changeDollars, changePercent })).toBe(text),
);

test('invalid numbers are shown as dashes', () =>
  expect([dollarMagnitude(Number.NaN), percentMagnitude(Number.NaN)]).toEqual(['$---.--', '--%']));

test.each([320, 390, 428, 600, 768, 820, 882, 1024, 1180, 1366])(
  'a gain is clearly visible at a width of %d',
  (width) => {
    const rows = [1000, 1840].map((positionValue) => ({ positionValue, netTransfers: 1000 }) as never);
    const colors = { balance: '', netTransfers: '', previousClose: '' };
    for (const expanded of [false, true]) {
      const sizes = measureChart({ ...phone, width, height: 768 }, expanded);
      // The range starts at the bottom, so foot - top is the plot height less one square. At a
      // width of 768, a collapsed chart has 13 squares of 59, which leaves 110 - 59 = 51; with
      // only 8 squares of 96 it would leave 14.
      const [foot, top] = makeScales(makeSeries({ report: { all: rows } }, colors).series, sizes)!.y.range;
      // The line takes at least a third of the plot.
      expect(foot - top).toBeGreaterThan(sizes.plotHeight / 3);
    }
  },
);

test('the dot stays on the line, also past its ends and for equal values', () => {
  const values = [8, 16, 8, 8, 24];
  const rows = values.map((positionValue) => ({ positionValue, netTransfers: 8 }) as never);
  const colors = { balance: '', netTransfers: '', previousClose: '' };
  const sizes = measureChart(phone, false);
  const scales = makeScales(makeSeries({ report: { all: rows } }, colors).series, sizes)!;
  // The five points lie 387 / 4 = 96.75 apart. Halfway to the second one the value is 12, a
  // quarter of the way from 8 to 24.
  const [foot, top] = [sizes.plotHeight - sizes.gridSquareSize / 2, sizes.gridSquareSize / 2];
  expect([0, 150, 387, 400].map((x) => indexAt(x, scales.x))).toEqual([0, 1, 4, 4]);
  expect(heightAt(0, values, scales)).toBe(foot);
  expect(heightAt(96.75 / 2, values, scales)).toBe(foot + (top - foot) / 4);
  expect(heightAt(400, values, scales)).toBe(top);

  // For two equal values the dot belongs at half the plot's height, 110 / 2 = 55.
  const level = makeScales(makeSeries({ report: { all: [rows[0]!, rows[0]!] } }, colors).series, sizes)!;
  expect(heightAt(10, [8, 8], level)).toBe(sizes.plotHeight / 2);
});
