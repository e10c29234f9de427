import type { ComponentProps } from 'react';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import type { UiStrategySectionHoldingsMetadataSummaryFieldsFragment } from '../../../../graphql/generated/operations';
import SectionTitleRow from '../../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../../shared/StrategyScreenContext';
import { HoldingsMetaPieChart } from './HoldingsMetaPieChart';

type SectorSectionProps = Pick<ComponentProps<typeof SectionTitleRow>, 'infoDisclaimer' | 'cta'> & {
  section: Omit<UiStrategySectionHoldingsMetadataSummaryFieldsFragment, '__typename' | 'seeMoreCta'>;
  showSubtitleRow?: boolean;
};

/** Holdings of a strategy by sector. */
export const SectorSection = ({ section, showSubtitleRow, ...titleRow }: SectorSectionProps) => {
  const { title, subtitle, holdingCount, holdingDimensions, pieChartText } = section;
  const { strategyKey } = useStrategyScreenContext();
  const sectors = holdingDimensions?.find((dimension) => dimension?.dimensionKey === 'industry');
  if (!sectors) return null;
  return (
    <>
      <SectionTitleRow title={title} subtitle={subtitle} {...titleRow} />
      <Spacer.V spacing={5} />
      <HoldingsMetaPieChart
        sectors={sectors}
        holdingCount={holdingCount}
        pieChartText={pieChartText}
        strategyKey={strategyKey}
        showSubtitleRow={showSubtitleRow}
      />
    </>
  );
};
