import type { FundingDestination } from '../shared/fundingState';
import { getAllocatedMix, getAllocationMix } from './useAllocation';

const assetTypes = [
  { assetTypeKey: 'Stocks', strategies: [{ strategyKey: 'corestone' }, { strategyKey: 'uplands' }] },
  { assetTypeKey: 'Bonds', strategies: [{ strategyKey: 'steadyline' }] },
] as unknown as Parameters<typeof getAllocatedMix>[0];

const rows = (amounts: Record<string, number>): FundingDestination[] =>
  Object.entries(amounts).map(([destination, amount]) => ({ destination, amount, percent: 0 }));

const read = (mix: ReturnType<typeof getAllocatedMix>) =>
  mix.map(({ assetTypeKey, amount, strategies }) => [
    assetTypeKey,
    amount,
    strategies.map((strategy) => `${strategy.strategyKey} ${strategy.amount}`).join(),
  ]);

test('the allocated mix lists only strategies with an amount', () => {
  const destinations = rows({ corestone: 300, uplands: 200, steadyline: 0, gone: 50 });
  expect(read(getAllocatedMix(assetTypes, destinations))).toEqual([['Stocks', 500, 'corestone 300,uplands 200']]);
  expect(getAllocatedMix(null, destinations)).toEqual([]);
});

test('the full mix lists every strategy, with amounts only for recommended ones', () => {
  const mix = getAllocationMix(assetTypes, [{ strategyKey: 'corestone' }], rows({ corestone: 300, uplands: 200 }));
  expect(read(mix)).toEqual([
    ['Stocks', 300, 'corestone 300,uplands 0'],
    ['Bonds', 0, 'steadyline 0'],
  ]);
});
