import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import type { UiStrategySectionHoldingsMetadataFieldsFragment } from '../../../../graphql/generated/operations';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import SectionTitleRow from '../../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../../shared/StrategyScreenContext';
import { findSectors } from './findSectors';
import { HoldingsMetaPieChart } from './HoldingsMetaPieChart';

type Section = UiStrategySectionHoldingsMetadataFieldsFragment;

/** What a strategy holds, by sector. */
export const UiStrategySectionHoldingsMetadata = ({ section }: { section: Section }) => {
  const { title, subtitle, holdingCount, holdingDimensions, pieChartText, holdingsDisclaimerInfoText } = section;
  const { strategyKey } = useStrategyScreenContext();
  const { isOpen, toggle } = useToggle();
  const sectors = findSectors(holdingDimensions);
  if (!sectors) return null;
  return (
    <>
      <SectionTitleRow
        title={title}
        subtitle={subtitle}
        infoDisclaimer={<VelorIcon.InformationCircle width={20} height={20} hitSlop={12} onPress={toggle} />}
      />
      <DrawerModal show={isOpen} onDismiss={toggle} label={title ?? ''}>
        <Markdown>{holdingsDisclaimerInfoText}</Markdown>
      </DrawerModal>
      <Spacer.V spacing={5} />
      <HoldingsMetaPieChart
        sectors={sectors}
        holdingCount={holdingCount}
        pieChartText={pieChartText}
        strategyKey={strategyKey}
        showSubtitleRow
      />
    </>
  );
};
