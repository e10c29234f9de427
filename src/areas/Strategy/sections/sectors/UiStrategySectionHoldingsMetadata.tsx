import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import type { UiStrategySectionHoldingsMetadataFieldsFragment } from '../../../../graphql/generated/operations';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { SectorSection } from './SectorSection';

type Section = UiStrategySectionHoldingsMetadataFieldsFragment;

/** Sectors of a strategy, with explanations. */
export const UiStrategySectionHoldingsMetadata = ({ section }: { section: Section }) => {
  const { isOpen, toggle } = useToggle();
  return (
    <SectorSection
      section={section}
      showSubtitleRow
      infoDisclaimer={
        <>
          <VelorIcon.InformationCircle width={20} height={20} hitSlop={12} onPress={toggle} />
          <DrawerModal show={isOpen} onDismiss={toggle} label={section.title ?? ''}>
            <Markdown>{section.holdingsDisclaimerInfoText}</Markdown>
          </DrawerModal>
        </>
      }
    />
  );
};
