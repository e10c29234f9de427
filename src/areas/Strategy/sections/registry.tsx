import type { ComponentType } from 'react';

import { SectionSeparatorContainer } from '../../../design/foundations/layout/SectionSeparator';
import type { StrategyScreenQuery } from '../../../graphql/generated/operations';
import type { SectionRegistry } from '../../../sdui/sections/ServerSection';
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
  UiStrategySectionAboutManager: null,
  UiStrategySectionActivityCenter: null,
  UiStrategySectionActivityInfo: spaced(({ section }) => <UiStrategySectionActivityInfo {...section} />),
  UiStrategySectionBalance: null,
  UiStrategySectionBenchmarks: null,
  UiStrategySectionCashReserve: null,
  UiStrategySectionFaqList: null,
  UiStrategySectionHoldingsList: spaced(UiStrategySectionHoldingsList),
  UiStrategySectionHoldingsMetadata: spaced(UiStrategySectionHoldingsMetadata),
  UiStrategySectionHoldingsMetadataSummary: spaced(UiStrategySectionHoldingsMetadataSummary),
  UiStrategySectionHoldingsMissingCard: null,
  UiStrategySectionHoldingsSummary: spaced(UiStrategySectionHoldingsSummary),
  UiStrategySectionIncome: spaced(UiStrategySectionIncome),
  UiStrategySectionLearn: null,
  UiStrategySectionMiniContentCard: null,
  UiStrategySectionPerformanceStats: spaced(UiStrategySectionPerformanceStats),
  UiStrategySectionRecentActivity: null,
  UiStrategySectionRecentContent: null,
  UiStrategySectionRecommendation: null,
  UiStrategySectionSimpleHighlight: null,
  UiStrategySectionSimplePromo: null,
  UiStrategySectionSuitabilityWarning: null,
  UiStrategySectionTeamList: null,
  UiStrategySectionTwrPerformance: spaced(UiStrategySectionTwrPerformance),
  UiStrategySectionWithdrawals: null,
};
