import { createBackend } from '../../../../../service/backend';
import { chartReport } from '../../../../../service/world/reports';
import { throwErrorSafe } from '../../../../core/reporting/errors';
import type { PerformanceRow } from './performanceRow';
import { makeSeries } from './series';
import { simplifyLinePath } from './simplifyLinePath';
import { parseStrategyReport } from './strategyReport';

jest.mock('../../../../core/reporting/errors', () => ({ throwErrorSafe: jest.fn() }));

const makeReport = () => structuredClone(chartReport(createBackend().world, 'A1', 'corestone')) as any;

describe('the report of a strategy', () => {
  test('keeps the fields that charts use and drops all others', () => {
    const report = makeReport();
    report.oneDay.rows[0].__typename = 'PerformanceRow';
    report.oneMonth = { rows: [], meta: { info: [] } };
    const parsed = parseStrategyReport(report);
    expect(parsed?.oneDay.rows[0]).not.toHaveProperty('__typename');
    expect(parsed?.oneMonth.rows).toEqual([]);
    expect(parsed?.all.rows).toHaveLength(report.all.rows.length);
  });

  test.each<[string, (report: any) => void]>([
    ['a period is missing, even one that no chart shows', (report) => delete report.oneWeek],
    ['an optional field is null', (report) => (report.meta.legalAssumptions = null)],
    ['a number is sent as a text', (report) => (report.all.rows[0].positionValue = '12.5')],
  ])('is rejected, and reported once, when %s', (_, breakReport) => {
    jest.mocked(throwErrorSafe).mockClear();
    const report = makeReport();
    breakReport(report);
    expect(parseStrategyReport(report)).toBeUndefined();
    expect(parseStrategyReport(report)).toBeUndefined();
    expect(throwErrorSafe).toHaveBeenCalledTimes(1);
  });
});

const colors = { balance: 'blue', netTransfers: 'black', previousClose: 'grey' };
const makeRow = (positionValue: number, netTransfers: number) => ({ positionValue, netTransfers }) as PerformanceRow;

describe('the lines of a chart', () => {
  const report = {
    all: [makeRow(100, 90), makeRow(130, 140)],
    d1: [makeRow(120, 140), makeRow(125, 140), makeRow(118, 140)],
    m1: [makeRow(130, 140)],
    lastYear: [makeRow(1, 1), makeRow(2, 2)],
    w1: [],
  };
  const valuesOf = (options: Parameters<typeof makeSeries>[0]) =>
    makeSeries(options, colors).series.map(({ type, data, min, max }) => [type, data.map(({ y }) => y), min, max]);

  test('differ between a day and longer periods', () => {
    expect(valuesOf({ report })).toEqual([
      ['balance', [100, 130], 90, 140],
      ['net_transfers', [90, 140], undefined, undefined],
    ]);
    expect(valuesOf({ report, selectedPeriod: 'd1' })).toEqual([
      ['balance', [120, 125, 118], undefined, undefined],
      ['previous_close', [120, 120, 120], undefined, undefined],
    ]);
  });

  test('keep their scale when only the balance is shown', () =>
    expect(valuesOf({ report, seriesToInclude: ['balance'] })).toEqual([['balance', [100, 130], 90, 140]]));

  test('have no points for a single row, and no scale without rows', () => {
    expect(valuesOf({ report, selectedPeriod: 'm1' })[0]).toEqual(['balance', [], 130, 140]);
    expect(valuesOf({})[0]).toEqual(['balance', [], undefined, undefined]);
  });

  test('are available for the periods that have rows, in their order', () =>
    expect(makeSeries({ report }, colors).periodsToShow).toEqual(['d1', 'm1', 'all']));
});

test.each([
  ['M0,86L5,86L5,86L15,86L15,60L20,60', 'M0,86L15,86L15,60L20,60'],
  ['M0,5L1,5L2,5L3,5', 'M0,5L3,5'],
  ['M0,5L1,5L2,5Z', 'M0,5L1,5L2,5Z'],
  ['M0,5C1,5,2,5,3,5', 'M0,5C1,5,2,5,3,5'],
  ['', ''],
])('%s is drawn as %s', (path, simple) => expect(simplifyLinePath(path)).toBe(simple));
