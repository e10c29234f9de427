import type { FundingDestination } from './fundingState';
import {
  computeDestinationPercentages,
  computeDestinationsFromStrategyAmount,
  computeDestinationsFromTotalAmount,
  computeDestinationsFromTotalAssetAmount,
  createAllocationListByAssetClass,
  createAllocationListByStrategy,
  createDestinationsFromRecommendations,
  createNonRecommendedAssetList,
  createRecommendedAssetList,
  sumDestinationsAmount,
} from './mix';

const rows = (...amounts: number[]): FundingDestination[] =>
  amounts.map((amount, index) => ({ destination: `s${index}`, amount, percent: 0 }));
const amounts = (list: { amount: number }[]) => list.map(({ amount }) => amount);
const percents = (list: { percent: number }[]) => list.map(({ percent }) => percent);

test.each([
  [
    [33.33, 33.33, 33.34],
    [0.3333, 0.3333, 0.3334],
  ],
  [
    [10, 10, 10],
    [0.3334, 0.3333, 0.3333],
  ],
  [
    [0, 0],
    [0, 0],
  ],
])('shares of %j', (given, expected) => {
  expect(percents(computeDestinationPercentages(rows(...given)))).toEqual(expected);
});

test.each([
  [[1, 1, 1], 100, [33.34, 33.33, 33.33]],
  [[1, 1, 1], 250, [83.34, 83.33, 83.33]],
  [[7], 12.34, [12.34]],
  [[], 100, []],
])('%j scaled to %d', (given, total, expected) => {
  expect(amounts(computeDestinationsFromTotalAmount(rows(...given), total))).toEqual(expected);
});

test('rows without amounts are filled in proportion to their shares', () => {
  const shares = [0.6, 0.4].map((percent, index) => ({ destination: `s${index}`, amount: 0, percent }));
  expect(amounts(computeDestinationsFromTotalAmount(shares, 250))).toEqual([150, 100]);
});

test('scaled amounts and shares always add up, in whole cents and hundredths of a percent', () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 16_807) % 2_147_483_647;
    return seed % below;
  };
  for (let round = 0; round < 2000; round += 1) {
    const given = rows(...Array.from({ length: 1 + random(12) }, () => random(500_000) / 100), 1);
    const total = (1 + random(100_000_000)) / 100;
    const scaled = computeDestinationPercentages(computeDestinationsFromTotalAmount(given, total));
    expect(amounts(scaled).every((amount) => amount === Number(amount.toFixed(2)))).toBe(true);
    expect(percents(scaled).every((percent) => percent === Number(percent.toFixed(4)))).toBe(true);
    expect(amounts(scaled).reduce((sum, amount) => sum + Math.round(amount * 100), 0)).toBe(Math.round(total * 100));
    expect(percents(scaled).reduce((sum, percent) => sum + Math.round(percent * 10_000), 0)).toBe(10_000);
    expect(sumDestinationsAmount(scaled)).toBe(total);
  }
});

test('the amount of one strategy, or of a whole asset type, can be changed', () => {
  const changed = computeDestinationsFromStrategyAmount(rows(100, 100), 's1', 300);
  expect([amounts(changed), percents(changed)]).toEqual([
    [100, 300],
    [0.25, 0.75],
  ]);
  const types = { s0: 'Stocks', s1: 'Bonds', s2: 'Bonds' };
  const scaled = computeDestinationsFromTotalAssetAmount(rows(100, 30, 10), types, 'Bonds', 100);
  expect(scaled.map(({ destination, amount }) => [destination, amount])).toEqual([
    ['s1', 75],
    ['s2', 25],
    ['s0', 100],
  ]);
  expect(percents(scaled)).toEqual([0.375, 0.125, 0.5]);
});

const infos = [
  { strategyKey: 'corestone', assetType: 'Stocks', displayName: 'Corestone' },
  { strategyKey: 'steadyline', assetType: 'Bonds', displayName: 'Steadyline' },
  { strategyKey: 'coinvault', assetType: 'Crypto', displayName: 'Coinvault' },
  { strategyKey: 'cash', assetType: 'Cash', displayName: 'Cash' },
];
const assetTypes = infos.map(({ strategyKey, assetType }, order) => ({
  assetTypeKey: assetType,
  order,
  ui: { color: { default: assetType } },
  strategies: [{ strategyKey }],
}));
const strategyRecommendations = [
  { strategyKey: 'corestone', value: 600 },
  { strategyKey: 'cash', value: 400 },
];

test('a recommendation becomes rows of the whole deposit, each destination once', () => {
  const movementKeys = ['corestone', 'steadyline', 'cash', 'cash'];
  const made = createDestinationsFromRecommendations({ strategyRecommendations, movementKeys, amount: 2000 });
  expect(made.map(({ destination, amount }) => [destination, amount])).toEqual([
    ['corestone', 1200],
    ['cash', 800],
    ['steadyline', 0],
  ]);
  const none = createDestinationsFromRecommendations({ strategyRecommendations: null, movementKeys, amount: 0 });
  expect(none).toHaveLength(3);
});

test('asset types are sorted into recommended and other ones; cash counts once', () => {
  const given = {
    strategyRecommendations: [...strategyRecommendations, { strategyKey: 'farwater', value: 1000 }],
    strategyInfos: [...infos, { strategyKey: 'farwater', assetType: 'Stocks', displayName: 'Farwater' }],
    assetTypes,
  };
  const recommended = createRecommendedAssetList(given);
  expect(recommended.map(({ assetType, amount, percent }) => [assetType, amount, percent])).toEqual([
    ['Stocks', 1600, 0.8],
    ['Cash', 400, 0.2],
  ]);
  const strategyMetas = [{ strategyKey: 'coinvault' }, { strategyKey: 'corestone' }, { strategyKey: 'gone' }];
  const others = createNonRecommendedAssetList({ ...given, strategyMetas });
  expect(others.map(({ assetTypeKey }) => assetTypeKey)).toEqual(['Crypto']);
});

test('allocations are listed by their share', () => {
  const destinations = [
    { destination: 'steadyline', amount: 25, percent: 0.25 },
    { destination: 'corestone', amount: 25, percent: 0.25 },
    { destination: 'coinvault', amount: 50, percent: 0.5 },
    { destination: 'gone', amount: 0, percent: 0 },
  ];
  const given = { strategyInfos: infos, assetTypes, destinations };
  expect(createAllocationListByStrategy(given).map(({ strategyKey }) => strategyKey)).toEqual([
    'coinvault',
    'corestone',
    'steadyline',
  ]);
  expect(createAllocationListByAssetClass(given).map(({ assetType }) => assetType)).toEqual([
    'Crypto',
    'Stocks',
    'Bonds',
  ]);
  expect(createAllocationListByAssetClass({ ...given, destinations: [] })).toEqual([]);
});
