import { groupByAsset, groupByStrategyGrouping } from './groups';

type Assets = Parameters<typeof groupByAsset>[0];
type Groupings = Parameters<typeof groupByStrategyGrouping>[0];

const strategy = (displayName: string, value: number | null) => ({
  strategyKey: displayName,
  value,
  info: { displayName },
});
const names = (groups: ReturnType<typeof groupByAsset>) =>
  groups.map(({ name, strategies }) => [name, ...strategies.map(({ info }) => info?.displayName)].join(' '));

test('strategies are sorted by value and name, groups by value and the order of the service', () => {
  const asset = (assetDisplayName: string, value: number | null, order: number, ...capitals: object[]) => ({
    assetDisplayName,
    value,
    order,
    assetStrategyCapitals: capitals,
  });
  const assets = [
    asset('Crypto', null, 3),
    asset('Bonds', 0, 2),
    asset('Cash', 5, 4),
    asset('Stocks', 30, 1, strategy('C', null), strategy('B', 0), strategy('A', 0), strategy('D', 30)),
    null,
  ];
  expect(names(groupByAsset(assets as unknown as Assets))).toEqual(['Stocks D A B C', 'Cash', 'Bonds', 'Crypto']);
});

test('groups without strategies are left out', () => {
  const groupings = [
    { strategyGroupingDisplayName: 'Core', value: 9, strategyGroupStrategyCapitals: [] },
    { strategyGroupingDisplayName: 'Growth', value: 1, strategyGroupStrategyCapitals: [strategy('A', 1)] },
  ];
  expect(names(groupByStrategyGrouping(groupings as unknown as Groupings))).toEqual(['Growth A']);
});
