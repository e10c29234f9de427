import { useTrackEvent } from '../../../../core/analytics/facade';
import type { ByMode } from '../../../../design/server/uiColor';
import { getAssetTypeLabel, hasAssetClassPage } from '../../../Offerings/shared/assetClassPage';
import { AllocationItem, type AssetStatus } from './AllocationItem';
import { formatStat, type StatAttribute, useRowColors } from './rows';

type AssetClassRecommendation = {
  assetType: string;
  color: ByMode<string>;
  /** Fraction of the whole, from 0 to 1. */
  percent?: number | null;
  amount?: number | null;
  status?: AssetStatus;
};

const PLACEHOLDERS = ['first', 'second', 'third', 'fourth'];

type AllocationListProps = {
  assetClassRecommendations: AssetClassRecommendation[];
  loading: boolean;
  primaryStatAttribute: StatAttribute;
  secondaryStatAttribute?: StatAttribute;
  showAssetClassStatus?: boolean;
};

/** An allocation by asset type, as rows of bars in the given order. */
export const AllocationList = ({
  assetClassRecommendations: rows,
  loading,
  primaryStatAttribute,
  secondaryStatAttribute,
  showAssetClassStatus = true,
}: AllocationListProps) => {
  const trackEvent = useTrackEvent();
  const { colorOf, placeholderColor } = useRowColors();
  if (loading) {
    return PLACEHOLDERS.map((key, index) => (
      <AllocationItem
        key={key}
        assetType=""
        text=""
        primaryStat=""
        barPercent={0}
        color={placeholderColor}
        hasTopLine={index > 0}
        clickable={false}
        loading
      />
    ));
  }
  const largest = Math.max(0, ...rows.map(({ percent }) => percent ?? 0));
  return rows.map((row, index) => {
    const { assetType, color, percent, status } = row;
    return (
      <AllocationItem
        key={assetType}
        assetType={assetType}
        text={getAssetTypeLabel(assetType)}
        primaryStat={formatStat[primaryStatAttribute](row)}
        secondaryStat={secondaryStatAttribute && formatStat[secondaryStatAttribute](row)}
        barPercent={largest ? (percent ?? 0) / largest : 0}
        color={colorOf(assetType, color)}
        hasTopLine={index > 0}
        clickable={hasAssetClassPage(assetType)}
        loading={false}
        status={showAssetClassStatus ? status : undefined}
        onAssetPress={() =>
          void trackEvent('clicked-expand-asset-type', { type: assetType, Current_screen: 'recommendedPortfolio' })
        }
      />
    );
  });
};
