/*
 * Checks sorting, searching and grouping on small hand-made holdings, without rendering anything.
 * Results are reduced to strings of ids, so that the expected order can be read directly.
 */
import { groupHoldings, type HubHolding, searchHoldings, sortHoldings, type SortColumn } from './hubList';

/**
 * Leaving out the day gives a holding without any performance data, while null gives one whose
 * figure is missing. The code has to treat both as zero.
 */
type Figures = { day?: number | null; ticker?: string | null; name?: string; strategy?: string };

/**
 * Defaults apply only to undefined, so an explicit null ticker stays null.
 */
const holding = (id: string, { day, ticker = id, name = id, strategy = 'one' }: Figures = {}) =>
  ({
    __typename: 'HoldingData',
    id,
    strategyKey: strategy,
    displayData: { ticker, displayName: name },
    performanceData: day === undefined ? null : { oneDayPerformance: day },
  }) as unknown as HubHolding;

/**
 * Holdings are represented by their id, headers and footers by their type.
 */
const idsOf = (rows: readonly object[]) => rows.map((row) => ('id' in row ? row.id : (row as { type: string }).type));

const sort = (holdings: HubHolding[], value: SortColumn, sortStyle: 'ASC' | 'DESC') =>
  idsOf(sortHoldings({ performanceSortOption: { value, sortStyle }, selectedHoldings: holdings })).join(' ');

test('the best performance comes first in ascending order; a missing one counts as zero and keeps its position', () => {
  const holdings = [
    holding('loss', { day: -0.1 }),
    holding('none'),
    holding('null', { day: null }),
    holding('gain', { day: 0.2 }),
    holding('zero', { day: 0 }),
  ];
  // Sorting a frozen array in place would throw, so this proves that sortHoldings works on a copy.
  Object.freeze(holdings);
  // The three holdings in the middle all compare as 0. The sort is stable, so they keep their
  // input order here and in the opposite direction too.
  expect(sort(holdings, 'oneDayPerformance', 'ASC')).toBe('gain none null zero loss');
  expect(sort(holdings, 'oneDayPerformance', 'DESC')).toBe('loss none null zero gain');
});

test('holdings without a ticker come last in both directions', () => {
  const holdings = [holding('x', { ticker: null }), holding('b'), holding('a'), holding('c')];
  expect(sort(holdings, 'ticker', 'ASC')).toBe('a b c x');
  expect(sort(holdings, 'ticker', 'DESC')).toBe('c b a x');
});

// "ap" finds AP1 by ticker and X2 by name, but not X3, where it is inside "Wap". The trailing
// space in the second case is significant, and "pear" fails because it only begins the second
// word.
test.each([
  ['ap', 'AP1 X2'],
  ['ap ', 'X2'],
  ['pear', ''],
  ['', 'AP1 X2 X3'],
])('a search for "%s" matches only the beginning of a ticker or name', (text, found) => {
  const holdings = [
    holding('AP1', { name: 'Zebra' }),
    holding('X2', { name: 'Ap Pear', ticker: null }),
    holding('X3', { name: 'Wap' }),
  ];
  expect(idsOf(searchHoldings(holdings, text)).join(' ')).toBe(found);
});

test('groups follow the order of the strategies, unlisted ones come last; a group of more than five is cut to five', () => {
  const many = (strategy: string, count: number) =>
    Array.from({ length: count }, (_, index) => holding(`${strategy}${index}`, { strategy }));
  // The input order differs from the strategy order on purpose, and "empty" has no holdings, so it
  // must not produce a header.
  const holdings = [...many('unlisted', 1), ...many('five', 5), ...many('six', 6)];
  const group = (expanded = {}) => groupHoldings(holdings, { strategyKeyOrder: ['six', 'empty', 'five'], expanded });

  const rows = group();
  expect(rows.flatMap((row) => ('type' in row && row.type === 'strategy-header' ? row.strategyKey : []))).toEqual([
    'six',
    'five',
    'unlisted',
  ]);
  // Three headers, five of the six holdings and their footer, then the group of five without a
  // footer, then the single unlisted holding.
  expect(rows).toHaveLength(3 + 5 + 1 + 5 + 1);
  // Index 0 is the header and 1 to 5 are holdings, so the first footer is at 6.
  expect(rows[6]).toEqual({ type: 'strategy-footer', strategyKey: 'six', isExpanded: false, totalHoldings: 6 });
  // Expanding adds just the sixth holding, as the footer stays.
  expect(group({ six: true })).toHaveLength(rows.length + 1);
});
