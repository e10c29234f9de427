import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import type { UiStrategySectionHoldingsMetadataSummaryFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import SectionTitleRow from '../../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../../shared/StrategyScreenContext';
import { findSectors } from './findSectors';
import { HoldingsMetaPieChart } from './HoldingsMetaPieChart';

type Section = UiStrategySectionHoldingsMetadataSummaryFieldsFragment;

/** What a strategy holds by sector, and the way to more about it. */
export const UiStrategySectionHoldingsMetadataSummary = ({ section }: { section: Section }) => {
  const { title, subtitle, seeMoreCta, holdingCount, holdingDimensions, pieChartText } = section;
  const handleUiAction = useHandleUiAction();
  const { strategyKey } = useStrategyScreenContext();
  const sectors = findSectors(holdingDimensions);
  if (!sectors) return null;
  return (
    <>
      <SectionTitleRow
        title={title}
        subtitle={subtitle}
        cta={
          seeMoreCta ? (
            <Buttons.Link
              text={seeMoreCta.text ?? ''}
              onPress={() => seeMoreCta.uiAction && void handleUiAction(seeMoreCta.uiAction)}
            />
          ) : undefined
        }
      />
      <Spacer.V spacing={5} />
      <HoldingsMetaPieChart
        sectors={sectors}
        holdingCount={holdingCount}
        pieChartText={pieChartText}
        strategyKey={strategyKey}
      />
    </>
  );
};
