import { memo } from 'react';

import { type SectionRegistry, ServerSection } from '../../../sdui/sections/ServerSection';
import { spaced } from '../../../sdui/sections/spaced';
import { AssetClassesOrStrategies } from './AssetClassesOrStrategies';
import { UiHomeScreenHeader } from './header/UiHomeScreenHeader';
import type { HomeSection } from './types';
import { UiHomeScreenFAQ } from './UiHomeScreenFAQ';
import { UiHomeScreenPartners } from './UiHomeScreenPartners';

type Shared = { isLast: boolean; accountId: string };

const GAP = 12;

const homeSections: SectionRegistry<HomeSection, Shared> = {
  UiHomeScreenHeader: spaced(UiHomeScreenHeader, GAP),
  UiHomeScreenFAQ: spaced(UiHomeScreenFAQ, GAP),
  UiHomeScreenAssetClasses: AssetClassesOrStrategies,
  UiHomeScreenPartners: spaced(UiHomeScreenPartners, GAP),
  UiHomeScreenWealthCalculator: null,
  UiHomeScreenPortfolioPreview: null,
  UiHomeScreenGenericAnnouncementBanner: null,
};

export const HomeScreenUiSection = memo(({ section, ...shared }: Shared & { section: HomeSection }) => (
  <ServerSection
    section={section}
    registry={homeSections}
    shared={shared}
    unknownMessage={`Received unsupported section type: __typename:${section.__typename} id:${section.sectionId}`}
  />
));
