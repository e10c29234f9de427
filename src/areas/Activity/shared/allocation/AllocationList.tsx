import { useState } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements } from '../../../../design/widgets/page/templates';
import { useAssetTypesQuery } from '../../../../graphql/generated/operations';
import type { FundingDestination } from '../../../Funding/shared/fundingState';
import { createAllocationListByAssetClass, createAllocationListByStrategy } from '../../../Funding/shared/mix';
import { useStrategyInfoSlim } from '../../../Strategy/shared/strategyInfo';
import { AllocationListV2, StrategyAllocationList } from './AllocationListV2';
import { SegmentedControl } from './SegmentedControl';

const BY_ASSET_CLASS = 'Asset Classes';
const BY_STRATEGY = 'Strategies';
const segments = [BY_ASSET_CLASS, BY_STRATEGY] as const;

type Destination = { amount: number | null; destination: string | null; percent: number | null };

type AllocationListProps = {
  header?: string | null;
  subheader?: string | null;
  body?: string | null;
  footer?: string | null;
  destinations?: Destination[] | null;
  loading: boolean;
  /** Runs before a row opens its page. */
  onAssetPressCallback?: () => void;
};

const useAllocations = (given: Destination[] | null | undefined) => {
  const { data, loading } = useAssetTypesQuery();
  const strategyInfos = useStrategyInfoSlim();
  const destinations = (given ?? []).flatMap(({ destination, amount, percent }): FundingDestination[] =>
    destination ? [{ destination, amount: amount ?? 0, percent: percent ?? 0 }] : [],
  );
  const input = { strategyInfos, assetTypes: data?.assetTypes, destinations };
  return {
    loading,
    byAssetClass: createAllocationListByAssetClass(input),
    byStrategy: createAllocationListByStrategy(input),
  };
};

/** Allocation of a transfer by asset class or by strategy. */
export const AllocationList = ({
  header,
  subheader,
  body,
  footer,
  destinations,
  loading,
  onAssetPressCallback,
}: AllocationListProps) => {
  const trackEvent = useTrackEvent();
  const [shown, setShown] = useState<(typeof segments)[number]>(BY_ASSET_CLASS);
  const allocations = useAllocations(destinations);
  const options = {
    loading: allocations.loading,
    primaryStatAttribute: 'amount',
    secondaryStatAttribute: 'percent',
    useSolidColors: true,
    showDividers: true,
    onAssetPressCallback,
  } as const;

  const change = () => {
    void trackEvent('tapped-dynamic-recurring-investment-element', { element: shown });
    setShown(shown === BY_ASSET_CLASS ? BY_STRATEGY : BY_ASSET_CLASS);
  };

  return (
    <PageContainer name="AllocationListScreen">
      <TemplateElements.Body>
        {loading ? (
          <Spinner flex={1} />
        ) : (
          <>
            <VelorText.Heading2>{header}</VelorText.Heading2>
            <Spacer.V spacing={1} />
            <VelorText.SubtitleTwo>{subheader}</VelorText.SubtitleTwo>
            <Spacer.V spacing={3} />
            <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
            <Spacer.V spacing={6} />
            <SegmentedControl values={segments} selectedValue={shown} onChange={change} />
            <Spacer.V spacing={3} />
            {shown === BY_ASSET_CLASS ? (
              <AllocationListV2 {...options} assetClassRecommendations={allocations.byAssetClass} />
            ) : (
              <StrategyAllocationList {...options} strategyRecommendations={allocations.byStrategy} />
            )}
            {footer && (
              <>
                <Spacer.V spacing={5} />
                <VelorText.Caption>{footer}</VelorText.Caption>
              </>
            )}
            <Spacer.V spacing={8} />
          </>
        )}
      </TemplateElements.Body>
    </PageContainer>
  );
};
