import type { FundingFlowQuery } from '../../../graphql/generated/operations';
import type { FundingDestination, FundingIraState } from './fundingState';

type FundingFlowAnswer = FundingFlowQuery | null | undefined;

const rolloverPrefixes: Partial<Record<string, string>> = { ira_roth: 'Roth ', ira_traditional: 'Traditional ' };
const rolloverSources: Partial<Record<string, string>> = { ira: 'IRA', '401k': '401(k) or 403(b)' };

export const getRolloverIRAName = ({
  retirementType,
  rolloverType,
}: Pick<FundingIraState, 'retirementType' | 'rolloverType'>) =>
  (rolloverPrefixes[rolloverType ?? ''] ?? '') + (rolloverSources[retirementType ?? ''] ?? '');

export const legacyConvertRecommendedMixToDestinations = (
  answer: FundingFlowAnswer,
  total: number,
): FundingDestination[] | undefined =>
  answer?.fundingFlow?.recommendedStrategyMix?.map(({ strategyKey, percent }) => ({
    destination: strategyKey,
    amount: (percent ?? 0) * total,
    percent: percent ?? 0,
  }));

type AssetTypeMinimum = {
  order: number | null;
  assetTypeMinimum: number;
  strategies: { strategyKey: string; relevantMinimum: number | null }[];
};

export const getAssetTypesMinimumsMap = (answer: FundingFlowAnswer): Record<string, AssetTypeMinimum> | undefined => {
  if (!answer) return {};
  const assetTypes = answer.fundingFlow?.assetTypes;
  return (
    assetTypes &&
    Object.fromEntries(
      assetTypes.map(({ assetTypeKey, order, strategies }) => {
        const minimums = (strategies ?? []).map(({ strategyKey, relevantMinimum }) => ({
          strategyKey,
          relevantMinimum,
        }));
        const assetTypeMinimum = minimums.reduce((sum, { relevantMinimum }) => sum + (relevantMinimum ?? 0), 0);
        return [assetTypeKey, { order, assetTypeMinimum, strategies: minimums }];
      }),
    )
  );
};

/** A strategy listed in two asset types belongs to the later one. */
export const getStrategyInfoByStrategyKey = <
  Strategy extends { strategyKey: string },
  AssetType extends { strategies: Strategy[] | null },
>(
  assetTypes: AssetType[],
): Partial<Record<string, { strategyInfo: NonNullable<AssetType['strategies']>[number]; assetType: AssetType }>> =>
  Object.fromEntries(
    assetTypes.flatMap((assetType) =>
      (assetType.strategies ?? []).map((strategyInfo) => [strategyInfo.strategyKey, { strategyInfo, assetType }]),
    ),
  );
