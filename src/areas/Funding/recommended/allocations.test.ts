import type { AssetTypesQuery } from '../../../graphql/generated/operations';
import type { AssetType, RecEngineAssetClass } from '../../../graphql/generated/schema';
import {
  type Allocations,
  allocationsToAssetBars,
  areAssetClassAllocationsEqual,
  getWholePercents,
} from './allocations';

const color = { default: '#5E8BFF' };
const types = {
  assetTypes: (['Stocks', 'Bonds', 'Cash', 'RealEstate'] satisfies AssetType[]).map((assetTypeKey) => ({
    assetTypeKey,
    displayName: assetTypeKey,
    ui: { color },
  })),
} as unknown as AssetTypesQuery;

const allocate = (amounts: Partial<Record<RecEngineAssetClass, number>>) =>
  ({
    assetClass: Object.entries(amounts).map(([assetClass, value]) => ({ assetClass, value })),
    strategy: [],
  }) as unknown as Allocations;

const barsOf = (...parameters: Parameters<typeof allocationsToAssetBars>) =>
  allocationsToAssetBars(...parameters).map(({ assetTypeKey, amount }) => `${assetTypeKey} ${amount}`);

const bars = ['Stocks', 'Cash', 'Bonds'].map((assetTypeKey) => ({
  assetTypeKey,
  displayName: assetTypeKey,
  amount: 1,
  color,
}));
const stocksAndBonds = allocate({ ActiveEquities: 600, PassiveEquities: 200, Bonds: 200 });

test.each<[string, Parameters<typeof allocationsToAssetBars>, string[]]>([
  ['both kinds of stocks are one type', [stocksAndBonds, types, []], ['Stocks 800', 'Bonds 200']],
  ['a class without a known type has no bar', [allocate({ Crypto: 100, Cash: 1 }), types, []], ['Cash 1']],
  ['an opted-out type keeps its place', [stocksAndBonds, types, ['Cash'], bars], ['Stocks 800', 'Cash 0', 'Bonds 200']],
  ['a type that is no longer recommended goes', [stocksAndBonds, types, [], bars], ['Stocks 800', 'Bonds 200']],
  [
    'a new type comes last',
    [allocate({ RealEstate: 3, Bonds: 2, ActiveEquities: 1 }), types, [], bars],
    ['Stocks 1', 'Bonds 2', 'RealEstate 3'],
  ],
])('%s', (_, parameters, expected) => expect(barsOf(...parameters)).toEqual(expected));

test.each([
  [[545, 255, 200], 1000, [0.54, 0.26, 0.2]],
  [[996, 4, 0], 1000, [1, 0, 0]],
  [[0, 0], 0, [0, 0]],
])('%j of %d are shown as %j', (amounts, amount, percents) =>
  expect(
    getWholePercents(
      amounts.map((part) => ({ ...bars[0]!, amount: part })),
      amount,
    ),
  ).toEqual(percents),
);

test('recommendations are compared by their amounts, not by their order', () => {
  const first = allocate({ Bonds: 1, Cash: 2 });
  expect(areAssetClassAllocationsEqual(first, allocate({ Cash: 2, Bonds: 1 }))).toBe(true);
  expect(areAssetClassAllocationsEqual(first, allocate({ Cash: 1, Bonds: 2 }))).toBe(false);
  expect(areAssetClassAllocationsEqual(first, allocate({ Bonds: 1 }))).toBe(false);
  expect(areAssetClassAllocationsEqual(first, undefined)).toBe(false);
});
