import { type Context, ownAccount } from '../context.ts';
import { goTo, logo } from '../ui.ts';
import { positionsOf, type PositionInStrategy } from '../world/holdings.ts';
import { valueOf } from '../world/portfolio.ts';
import type { Security } from '../world/types.ts';
import { placeName } from '../world/wording.ts';

const detailTypes = {
  share: 'PublicHoldingDetails',
  fund: 'MutualFundHoldingDetails',
  bond: 'MutualFundHoldingDetails',
  coin: 'CryptoHoldingDetails',
  private: 'PrivateHoldingDetails',
} as const satisfies Record<Security['kind'], string>;

/** Made-up date, different for most securities. */
const dateAdded = ({ prices: [seed] }: Security) => new Date(Date.UTC(2022, seed % 36, 3)).toISOString().slice(0, 10);

export const holdingInfo = ({ id, strategy, security, weight, day, gain, amount, year }: PositionInStrategy) => ({
  __typename: 'HoldingInfoType' as const,
  holdingInfoId: id,
  strategyKey: strategy,
  dateAdded: dateAdded(security),
  displayDetails: { displayName: security.name, displaySubtitle: security.symbol, imageAsset: logo(security.symbol) },
  details: { __typename: detailTypes[security.kind] },
  performanceDetails: {
    weighting: { percent: weight },
    strategyPerformance: { percent: year },
    ...(amount > 0 && {
      growth: { percent: gain.percent, profit: gain.dollars },
      oneDayPerformance: { value: day.dollars, percent: day.percent },
      cashValueDetails: { value: amount },
    }),
  },
  action: goTo('Holding', { holdingInfoId: id }),
});

const cashRow = (strategyKey: string, displayName: string, cash: number) => ({
  __typename: 'HoldingInfoType' as const,
  holdingInfoId: `${strategyKey}:cash`,
  strategyKey,
  displayDetails: {
    displayName,
    displaySubtitle: 'Your uninvested cash',
    imageAsset: logo('cash'),
  },
  details: { __typename: 'CashHoldingDetails' as const, assetClass: 'cash' },
  performanceDetails: { cashValueDetails: { value: cash } },
});

/** Row for a holding without available data. */
const failedRow = {
  __typename: 'HoldingError' as const,
  displayDetails: { displayName: 'Zuider Holdings', displaySubtitle: 'Not available now', imageAsset: logo('ZUI') },
};

const ownRows = ({ world }: Context, strategyKey: string, accountId: string) => [
  ...positionsOf(world, accountId, strategyKey).map(holdingInfo),
  ...(strategyKey === 'farwater' ? [failedRow] : []),
];

/** Rows of a strategy’s holdings, for an account or in general. With money in the strategy, cash is the last row. */
export const holdingRows = (context: Context, strategyKey: string, accountId: string) => {
  if (accountId) ownAccount(context, accountId);
  const cash = valueOf(context.world, accountId, strategyKey) ? valueOf(context.world, accountId, 'cash') : 0;
  return [
    ...ownRows(context, strategyKey, accountId),
    ...(cash > 0 ? [cashRow(strategyKey, placeName(context.world, accountId, 'cash'), cash)] : []),
  ];
};

/** Counts the rows of the list, including cash, so that all pages show the same number. */
export const countHoldings = (context: Context, strategyKey: string, accountId = '') =>
  holdingRows(context, strategyKey, accountId).length;
