import type { AccountQuery, AssetTypesQuery } from '../../../graphql/generated/operations';
import type { StrategyLiquidityQuery } from '../../../graphql/generated/typed/graphql';
import { getStrategiesByLiquidity, sortByAssetThenValue } from './liquidity';

const strategyOf = (strategyKey: string, value: number | null) => ({
  strategyKey,
  value,
  info: { displayName: strategyKey },
});
const type = (order: number, ...keys: string[]) => ({
  order,
  strategies: keys.map((strategyKey) => ({ strategyKey })),
});

test('strategies are sorted by liquidity, asset type and value', () => {
  const strategyCapital = [
    strategyOf('small', null),
    strategyOf('large', 1234.5),
    strategyOf('bonds', 9),
    strategyOf('fund', 7),
    strategyOf('gone', 5),
  ];
  const groups = getStrategiesByLiquidity(
    { account: { accountCapital: { strategyCapital } } } as unknown as AccountQuery,
    { assetTypes: [type(2, 'large', 'small', 'fund'), type(1, 'bonds')] } as unknown as AssetTypesQuery,
    {
      strategyInfos: [{ strategyKey: 'fund', characteristics: { liquidity: 0 } }],
    } as unknown as StrategyLiquidityQuery,
  );
  const names = (liquidity: number) =>
    (groups.get(liquidity) ?? []).toSorted(sortByAssetThenValue).map(({ strategyKey }) => strategyKey);
  expect([names(1), names(0)]).toEqual([['bonds', 'large', 'small'], ['fund']]);
  const balanceOf = (key: string) => groups.get(1)?.find(({ strategyKey }) => strategyKey === key)?.subtitle;
  expect([balanceOf('large'), balanceOf('small')]).toEqual(['Balance $1,234.50', 'Balance $---.--']);
});
