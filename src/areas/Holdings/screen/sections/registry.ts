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

/** Position of a section on its page. */
type SectionPlace = {
  /** The last section of a page has no gap below it. */
  sectionContainerProps: SectionContainerProps;
  holdingInfoId: string;
};

/** Component for each section type of a holding's page. */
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
