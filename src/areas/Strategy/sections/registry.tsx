import type { SectionContainerProps } from '../../../design/foundations/layout/SectionSeparator';
import type { StrategyScreenQuery } from '../../../graphql/generated/operations';
import type { SectionRegistry } from '../../../sdui/sections/ServerSection';
import { spaced } from '../../../sdui/sections/spaced';
import { UiStrategySectionActivityInfo } from '../shared/summaries/UiStrategySectionActivityInfo';
import {
  UiStrategySectionActivityCenter,
  UiStrategySectionRecentActivity,
  UiStrategySectionWithdrawals,
} from './activitySections';
import {
  UiStrategySectionAboutManager,
  UiStrategySectionBalance,
  UiStrategySectionHoldingsMissingCard,
  UiStrategySectionMiniContentCard,
  UiStrategySectionSimpleHighlight,
  UiStrategySectionSimplePromo,
} from './cardSections';
import { UiStrategySectionLearn } from './education/UiStrategySectionLearn';
import { UiStrategySectionHoldingsMetadata } from './sectors/UiStrategySectionHoldingsMetadata';
import { UiStrategySectionHoldingsMetadataSummary } from './sectors/UiStrategySectionHoldingsMetadataSummary';
import { UiStrategySectionTeamList } from './team/UiStrategySectionTeamList';
import {
  UiStrategySectionKeyPoints,
  UiStrategySectionLinkList,
  UiStrategySectionPitchCard,
  UiStrategySectionTextBlock,
} from './textSections';
import { UiStrategySectionCashReserve } from './UiStrategySectionCashReserve';
import { UiStrategySectionDescription } from './UiStrategySectionDescription';
import { UiStrategySectionFaqList } from './UiStrategySectionFaqList';
import { UiStrategySectionHoldingsList } from './UiStrategySectionHoldingsList';
import { UiStrategySectionHoldingsSummary } from './UiStrategySectionHoldingsSummary';
import { UiStrategySectionIncome } from './UiStrategySectionIncome';
import { UiStrategySectionPerformance } from './UiStrategySectionPerformance';
import { UiStrategySectionPerformanceStats } from './UiStrategySectionPerformanceStats';
import { UiStrategySectionRecentContent } from './UiStrategySectionRecentContent';
import { UiStrategySectionRecommendation } from './UiStrategySectionRecommendation';
import { UiStrategySectionSuitabilityWarning } from './UiStrategySectionSuitabilityWarning';
import { UiStrategySectionTwrPerformance } from './UiStrategySectionTwrPerformance';

type Groups = NonNullable<NonNullable<StrategyScreenQuery['uiStrategyScreen']>['sectionGroups']>;

export type StrategySection = NonNullable<NonNullable<NonNullable<Groups[number]>['sections']>[number]>;

/** Position of a section in its tab. */
type SectionPlace = {
  /** The last section of a tab has no gap below it. */
  sectionContainerProps: SectionContainerProps;
  sectionGroupId: string;
};

/** Component for each section type of a strategy's page. */
export const strategySections: SectionRegistry<StrategySection, SectionPlace> = {
  UiStrategySectionAboutManager: spaced(UiStrategySectionAboutManager),
  UiStrategySectionActivityCenter,
  UiStrategySectionActivityInfo: spaced(({ section }) => <UiStrategySectionActivityInfo {...section} />),
  UiStrategySectionBalance,
  UiStrategySectionBenchmarks: spaced(() => null),
  UiStrategySectionCashReserve: spaced(UiStrategySectionCashReserve),
  UiStrategySectionDescription: spaced(UiStrategySectionDescription),
  UiStrategySectionFaqList: spaced(UiStrategySectionFaqList),
  UiStrategySectionHoldingsList: spaced(UiStrategySectionHoldingsList),
  UiStrategySectionHoldingsMetadata: spaced(UiStrategySectionHoldingsMetadata),
  UiStrategySectionHoldingsMetadataSummary: spaced(UiStrategySectionHoldingsMetadataSummary),
  UiStrategySectionHoldingsMissingCard: spaced(UiStrategySectionHoldingsMissingCard),
  UiStrategySectionHoldingsSummary: spaced(UiStrategySectionHoldingsSummary),
  UiStrategySectionIncome: spaced(UiStrategySectionIncome),
  UiStrategySectionKeyPoints: spaced(UiStrategySectionKeyPoints),
  UiStrategySectionLearn,
  UiStrategySectionLinkList: spaced(UiStrategySectionLinkList),
  UiStrategySectionMiniContentCard: spaced(UiStrategySectionMiniContentCard),
  UiStrategySectionPerformance: spaced(({ section }) => <UiStrategySectionPerformance {...section} />),
  UiStrategySectionPerformanceStats: spaced(UiStrategySectionPerformanceStats),
  UiStrategySectionPitchCard: spaced(UiStrategySectionPitchCard),
  UiStrategySectionRecentActivity,
  UiStrategySectionRecentContent,
  UiStrategySectionRecommendation: spaced(UiStrategySectionRecommendation),
  UiStrategySectionSimpleHighlight: spaced(UiStrategySectionSimpleHighlight),
  UiStrategySectionSimplePromo: spaced(UiStrategySectionSimplePromo),
  UiStrategySectionSuitabilityWarning,
  UiStrategySectionTeamList: spaced(UiStrategySectionTeamList),
  UiStrategySectionTextBlock: spaced(UiStrategySectionTextBlock),
  UiStrategySectionTwrPerformance: spaced(UiStrategySectionTwrPerformance),
  UiStrategySectionWithdrawals: spaced(UiStrategySectionWithdrawals),
  DO_NOT_USE_MAKES_UNION_TYPES_HAPPY: null,
};
