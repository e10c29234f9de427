import type { UiStrategySectionHoldingsMetadataSummaryFieldsFragment } from '../../../../graphql/generated/operations';
import { SectionLink } from '../../shared/SectionLink';
import { SectorSection } from './SectorSection';

type Section = UiStrategySectionHoldingsMetadataSummaryFieldsFragment;

/** Sectors of a strategy, with a link to their details. */
export const UiStrategySectionHoldingsMetadataSummary = ({ section }: { section: Section }) => (
  <SectorSection section={section} cta={section.seeMoreCta && <SectionLink {...section.seeMoreCta} />} />
);
