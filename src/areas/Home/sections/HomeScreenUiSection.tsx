import { memo } from 'react';

import type { SectionContainerProps } from '../../../design/foundations/layout/SectionSeparator';
import { type SectionRegistry, ServerSection } from '../../../sdui/sections/ServerSection';
import { spaced } from '../../../sdui/sections/spaced';
import { AssetClassesOrStrategies } from './AssetClassesOrStrategies';
import { UiHomeScreenHeader } from './header/UiHomeScreenHeader';
import type { HomeSection } from './types';
import { UiHomeScreenFAQ } from './UiHomeScreenFAQ';
import { UiHomeScreenPartners } from './UiHomeScreenPartners';

type Shared = { sectionContainerProps: SectionContainerProps; accountId: string };

const homeSections: SectionRegistry<HomeSection, Shared> = {
  UiHomeScreenHeader: spaced(UiHomeScreenHeader),
  UiHomeScreenFAQ: spaced(UiHomeScreenFAQ),
  UiHomeScreenAssetClasses: AssetClassesOrStrategies,
  UiHomeScreenPartners: spaced(UiHomeScreenPartners),
  UiHomeScreenWealthCalculator: null,
  UiHomeScreenPortfolioPreview: null,
  UiHomeScreenGenericAnnouncementBanner: null,
};

type HomeScreenUiSectionProps = { section: HomeSection; isLast: boolean; accountId: string };

export const HomeScreenUiSection = memo(({ section, isLast, accountId }: HomeScreenUiSectionProps) => (
  <ServerSection
    section={section}
    registry={homeSections}
    shared={{ sectionContainerProps: { isLast, spacing: 12 }, accountId }}
    unknownMessage={`Received unsupported section type: __typename:${section.__typename} id:${section.sectionId}`}
  />
));
