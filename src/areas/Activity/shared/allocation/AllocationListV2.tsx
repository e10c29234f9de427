import { Fragment } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import type { ServerGradient } from '../../../../design/server/SduiGradient';
import { type ByMode, valueForMode } from '../../../../design/server/uiColor';
import { ListDivider } from '../../../../design/widgets/list/List';
import { formatStat, type StatAttribute, useRowColors } from '../../../Funding/shared/allocationList/rows';
import { getAssetTypeLabel, hasAssetClassPage } from '../../../Offerings/shared/assetClassPage';
import { AllocationItemV2 } from './AllocationItemV2';

type AllocationRow = {
  assetType?: string | null;
  amount: number;
  /** A fraction of the whole. */
  percent: number;
  color: ByMode<string>;
  gradient?: ServerGradient | null;
};

type AllocationOptions = {
  loading: boolean;
  primaryStatAttribute: StatAttribute;
  secondaryStatAttribute: StatAttribute;
  useSolidColors?: boolean;
  showDividers?: boolean;
  /** Runs before a row opens its page. */
  onAssetPressCallback?: () => void;
};

const PLACEHOLDERS = 4;

const Placeholders = () => {
  const { placeholderColor } = useRowColors();
  return Array.from({ length: PLACEHOLDERS }, (_, index) => (
    <AllocationItemV2
      key={index}
      assetType="Stocks"
      text="loading"
      primaryStat="0"
      barPercent={0}
      color={placeholderColor}
      clickable={false}
      loading
    />
  ));
};

type DescribeRow<Row> = (row: Row) => {
  key: string;
  text: string;
  strategyKey?: string;
  clickable: boolean;
  event: [name: string, properties: Record<string, unknown>];
};

/** Creates a list of parts. `describe` returns the props in which its rows differ. */
const Allocation = <Row extends AllocationRow>({
  rows,
  describe,
  loading,
  primaryStatAttribute,
  secondaryStatAttribute,
  useSolidColors = false,
  showDividers = false,
  onAssetPressCallback,
}: AllocationOptions & { rows: Row[]; describe: DescribeRow<Row> }) => {
  const trackEvent = useTrackEvent();
  const { mode } = useTheme();
  const { colorOf } = useRowColors();
  if (loading) return <Placeholders />;
  return rows.map((row) => {
    const { key, event, ...texts } = describe(row);
    const gradient = !useSolidColors && row.gradient ? valueForMode(row.gradient, mode)?.value?.colors : undefined;
    return (
      <Fragment key={key}>
        {showDividers && <Spacer.V spacing={3} />}
        <AllocationItemV2
          {...texts}
          assetType={row.assetType ?? ''}
          primaryStat={formatStat[primaryStatAttribute](row)}
          secondaryStat={formatStat[secondaryStatAttribute](row)}
          barPercent={row.percent}
          color={colorOf(row.assetType ?? '', row.color)}
          gradient={gradient?.filter((color) => color !== null)}
          loading={false}
          onAssetPress={() => {
            onAssetPressCallback?.();
            void trackEvent(...event);
          }}
        />
        {showDividers && <ListDivider padBottom={false} />}
      </Fragment>
    );
  });
};

type AllocationListV2Props = AllocationOptions & { assetClassRecommendations: AllocationRow[] };

export const AllocationListV2 = ({ assetClassRecommendations, ...options }: AllocationListV2Props) => (
  <Allocation
    {...options}
    rows={assetClassRecommendations}
    describe={({ assetType }) => {
      const type = assetType ?? '';
      return {
        key: type,
        text: getAssetTypeLabel(type),
        clickable: hasAssetClassPage(type),
        event: ['clicked-expand-asset-type', { type, Current_screen: 'recommendedPortfolio' }],
      };
    }}
  />
);

type StrategyRow = AllocationRow & { strategyKey: string; strategyDisplayName: string };

type StrategyAllocationListProps = AllocationOptions & { strategyRecommendations: StrategyRow[] };

export const StrategyAllocationList = ({ strategyRecommendations, ...options }: StrategyAllocationListProps) => (
  <Allocation
    {...options}
    rows={strategyRecommendations}
    describe={({ strategyKey, strategyDisplayName }) => ({
      key: strategyKey,
      text: strategyDisplayName,
      strategyKey,
      clickable: true,
      event: ['clicked-expand-strategy-type', { type: strategyKey }],
    })}
  />
);
