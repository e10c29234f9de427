import { type ComponentType, memo } from 'react';

import { SectionSeparatorContainer } from '../../../design/foundations/layout/SectionSeparator';
import { type SectionRegistry, ServerSection } from '../../../sdui/sections/ServerSection';
import { AssetClassesOrStrategies } from './AssetClassesOrStrategies';
import { UiHomeScreenHeader } from './header/UiHomeScreenHeader';
import type { HomeSection } from './types';
import { UiHomeScreenFAQ } from './UiHomeScreenFAQ';
import { UiHomeScreenPartners } from './UiHomeScreenPartners';

type Shared = { isLast: boolean; accountId: string };

const spaced = <Section extends object>(Content: ComponentType<{ section: Section }>) =>
  function SpacedSection({ section, isLast }: Shared & { section: Section }) {
    return (
      <SectionSeparatorContainer isLast={isLast} spacing={12}>
        <Content section={section} />
      </SectionSeparatorContainer>
    );
  };

const homeSections: SectionRegistry<HomeSection, Shared> = {
  UiHomeScreenHeader: spaced(UiHomeScreenHeader),
  UiHomeScreenFAQ: spaced(UiHomeScreenFAQ),
  UiHomeScreenAssetClasses: AssetClassesOrStrategies,
  UiHomeScreenPartners: spaced(UiHomeScreenPartners),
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
