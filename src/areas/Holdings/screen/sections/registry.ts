import type { SectionContainerProps } from '../../../../design/foundations/layout/SectionSeparator';
import type { HoldingScreenQuery } from '../../../../graphql/generated/operations';
import type { SectionRegistry } from '../../../../sdui/sections/ServerSection';
import { spaced } from '../../../../sdui/sections/spaced';
import { UiHoldingScreenChart } from './UiHoldingScreenChart';
import { UiHoldingScreenDetails } from './UiHoldingScreenDetails';
import { UiHoldingScreenEmphasizedContent } from './UiHoldingScreenEmphasizedContent';
import { UiHoldingScreenHeader } from './UiHoldingScreenHeader';
import { UiHoldingScreenNews } from './UiHoldingScreenNews';
import { UiHoldingScreenOtherInvestors } from './UiHoldingScreenOtherInvestors';
import { UiHoldingScreenOtherStrategyHoldings } from './UiHoldingScreenOtherStrategyHoldings';
import { UiHoldingScreenRecentResearch } from './UiHoldingScreenRecentResearch';
import { UiHoldingScreenStats } from './UiHoldingScreenStats';
import { UiHoldingScreenThesisPreview } from './UiHoldingScreenThesisPreview';

export type HoldingSection = NonNullable<NonNullable<HoldingScreenQuery['uiHoldingScreen']>['sections']>[number];

/** What a section learns of its place. */
type SectionPlace = {
  /** Whether it is the last of the page: then no gap follows. */
  sectionContainerProps: SectionContainerProps;
  holdingInfoId: string;
};

/** What draws each kind of section of a holding's page. */
export const holdingSections: SectionRegistry<HoldingSection, SectionPlace> = {
  UiHoldingScreenChart: spaced(UiHoldingScreenChart),
  UiHoldingScreenDetails: spaced(UiHoldingScreenDetails),
  UiHoldingScreenEmphasizedContent: spaced(UiHoldingScreenEmphasizedContent),
  UiHoldingScreenHeader,
  UiHoldingScreenNews,
  UiHoldingScreenOtherInvestors: spaced(UiHoldingScreenOtherInvestors),
  UiHoldingScreenOtherStrategyHoldings: spaced(UiHoldingScreenOtherStrategyHoldings),
  UiHoldingScreenRecentResearch,
  UiHoldingScreenStats: spaced(UiHoldingScreenStats),
  UiHoldingScreenThesisPreview,
};
