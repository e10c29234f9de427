import type { ComponentType } from 'react';

import { SectionSeparatorContainer } from '../../../design/foundations/layout/SectionSeparator';
import type { StrategyScreenQuery } from '../../../graphql/generated/operations';
import type { SectionRegistry } from '../../../sdui/sections/ServerSection';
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
import { UiStrategySectionTeamList } from './team/UiStrategySectionTeamList';
import { UiStrategySectionFaqList } from './UiStrategySectionFaqList';
import { UiStrategySectionRecentContent } from './UiStrategySectionRecentContent';
import { UiStrategySectionRecommendation } from './UiStrategySectionRecommendation';
import {
  UiStrategySectionKeyPoints,
  UiStrategySectionLinkList,
  UiStrategySectionPitchCard,
  UiStrategySectionTextBlock,
} from './textSections';
import { UiStrategySectionDescription } from './UiStrategySectionDescription';
import { UiStrategySectionPerformance } from './UiStrategySectionPerformance';
import { UiStrategySectionHoldingsList } from './UiStrategySectionHoldingsList';
import { UiStrategySectionHoldingsSummary } from './UiStrategySectionHoldingsSummary';
import { UiStrategySectionIncome } from './UiStrategySectionIncome';
import { UiStrategySectionPerformanceStats } from './UiStrategySectionPerformanceStats';
import { UiStrategySectionTwrPerformance } from './UiStrategySectionTwrPerformance';
import { UiStrategySectionHoldingsMetadata } from './sectors/UiStrategySectionHoldingsMetadata';
import { UiStrategySectionHoldingsMetadataSummary } from './sectors/UiStrategySectionHoldingsMetadataSummary';
import { UiStrategySectionActivityInfo } from '../shared/summaries/UiStrategySectionActivityInfo';

type Groups = NonNullable<NonNullable<StrategyScreenQuery['uiStrategyScreen']>['sectionGroups']>;

export type StrategySection = NonNullable<NonNullable<NonNullable<Groups[number]>['sections']>[number]>;

/** What a section learns of its place. */
export type SectionPlace = {
  /** Of its tab: nothing follows it there. */
  isLast: boolean;
  sectionGroupId: string;
};

const spaced = <Section extends object>(Content: ComponentType<{ section: Section }>) =>
  function SpacedSection({ section, isLast }: SectionPlace & { section: Section }) {
    return (
      <SectionSeparatorContainer isLast={isLast}>
        <Content section={section} />
      </SectionSeparatorContainer>
    );
  };

/** What draws each kind of section of a strategy's page. */
export const strategySections: SectionRegistry<StrategySection, SectionPlace> = {
  UiStrategySectionDescription: spaced(UiStrategySectionDescription),
  UiStrategySectionKeyPoints: spaced(UiStrategySectionKeyPoints),
  UiStrategySectionLinkList: spaced(UiStrategySectionLinkList),
  UiStrategySectionPerformance: spaced(({ section }) => <UiStrategySectionPerformance {...section} />),
  UiStrategySectionPitchCard: spaced(UiStrategySectionPitchCard),
  UiStrategySectionTextBlock: spaced(UiStrategySectionTextBlock),
  DO_NOT_USE_MAKES_UNION_TYPES_HAPPY: null,
  // Not built yet.
  UiStrategySectionAboutManager: spaced(UiStrategySectionAboutManager),
  UiStrategySectionActivityCenter: UiStrategySectionActivityCenter,
  UiStrategySectionActivityInfo: spaced(({ section }) => <UiStrategySectionActivityInfo {...section} />),
  UiStrategySectionBalance: UiStrategySectionBalance,
  UiStrategySectionBenchmarks: spaced(() => null),
  UiStrategySectionCashReserve: null,
  UiStrategySectionFaqList: spaced(UiStrategySectionFaqList),
  UiStrategySectionHoldingsList: spaced(UiStrategySectionHoldingsList),
  UiStrategySectionHoldingsMetadata: spaced(UiStrategySectionHoldingsMetadata),
  UiStrategySectionHoldingsMetadataSummary: spaced(UiStrategySectionHoldingsMetadataSummary),
  UiStrategySectionHoldingsMissingCard: spaced(UiStrategySectionHoldingsMissingCard),
  UiStrategySectionHoldingsSummary: spaced(UiStrategySectionHoldingsSummary),
  UiStrategySectionIncome: spaced(UiStrategySectionIncome),
  UiStrategySectionLearn: UiStrategySectionLearn,
  UiStrategySectionMiniContentCard: spaced(UiStrategySectionMiniContentCard),
  UiStrategySectionPerformanceStats: spaced(UiStrategySectionPerformanceStats),
  UiStrategySectionRecentActivity: UiStrategySectionRecentActivity,
  UiStrategySectionRecentContent: UiStrategySectionRecentContent,
  UiStrategySectionRecommendation: spaced(UiStrategySectionRecommendation),
  UiStrategySectionSimpleHighlight: spaced(UiStrategySectionSimpleHighlight),
  UiStrategySectionSimplePromo: spaced(UiStrategySectionSimplePromo),
  UiStrategySectionSuitabilityWarning: null,
  UiStrategySectionTeamList: spaced(UiStrategySectionTeamList),
  UiStrategySectionTwrPerformance: spaced(UiStrategySectionTwrPerformance),
  UiStrategySectionWithdrawals: spaced(UiStrategySectionWithdrawals),
};
