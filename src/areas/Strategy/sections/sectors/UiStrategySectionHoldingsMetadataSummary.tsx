import type { UiStrategySectionHoldingsMetadataSummaryFieldsFragment } from '../../../../graphql/generated/operations';
import { SectionLink } from '../../shared/SectionLink';
import { SectorSection } from './SectorSection';

type Section = UiStrategySectionHoldingsMetadataSummaryFieldsFragment;

/** The sectors of a strategy, and the way to more about them. */
export const UiStrategySectionHoldingsMetadataSummary = ({ section }: { section: Section }) => (
  <SectorSection section={section} cta={section.seeMoreCta && <SectionLink {...section.seeMoreCta} />} />
);
