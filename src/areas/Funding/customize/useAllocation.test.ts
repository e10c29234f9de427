import type { FundingDestination } from '../shared/fundingState';
import { getAllocatedMix, getAllocationMix } from './useAllocation';

type Answer = Parameters<typeof getAllocationMix>[0];

const answer = {
  assetTypes: [
    { assetTypeKey: 'Stocks', strategies: [{ strategyKey: 'corestone' }, { strategyKey: 'uplands' }] },
    { assetTypeKey: 'Bonds', strategies: [{ strategyKey: 'steadyline' }] },
  ],
  recommendedStrategyMix: [{ strategyKey: 'corestone' }, { strategyKey: 'steadyline' }],
} as unknown as Answer;

const rows = (amounts: Record<string, number>): FundingDestination[] =>
  Object.entries(amounts).map(([destination, amount]) => ({ destination, amount, percent: 0 }));

const read = (mix: ReturnType<typeof getAllocationMix>) =>
  mix.map(({ assetTypeKey, amount, strategies }) => [
    assetTypeKey,
    amount,
    strategies.map((strategy) => `${strategy.strategyKey} ${strategy.amount}`).join(),
  ]);

test('what is allocated lists only what gets something; what is offered lists all', () => {
  const destinations = rows({ corestone: 300, uplands: 200, steadyline: 0, gone: 50 });
  expect(read(getAllocatedMix(answer.assetTypes ?? null, destinations))).toEqual([
    ['Stocks', 500, 'corestone 300,uplands 200'],
  ]);
  // Strategies that are not recommended are listed without their amounts.
  expect(read(getAllocationMix(answer, destinations))).toEqual([
    ['Stocks', 300, 'corestone 300,uplands 0'],
    ['Bonds', 0, 'steadyline 0'],
  ]);
  expect([getAllocatedMix(null, destinations), getAllocationMix({}, destinations)]).toEqual([[], []]);
});
