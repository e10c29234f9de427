/*
 * Renders one tab of a strategy's page as a list of service sections and reports what is viewed.
 * Sections are drawn by ServerSection from a registry keyed to this area, with a message for
 * unsupported types. An effect reports the tab when it is active, and the list's callback reports
 * sections, both through the store.
 */
import { memo, useCallback, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDispatch } from '../../../core/store/hooks';
import { SectionList } from '../../../sdui/sections/collapsing/SectionList';
import type { SharedScroll } from '../../../sdui/sections/collapsing/sharedScroll';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { type StrategySection, strategySections } from '../sections/registry';
import { trackStrategyViewStrategyScreenSection, trackStrategyViewStrategyScreenTab } from '../shared/trackers';
import { HEADER_MAX_HEIGHT } from './StrategyHeader';
import type { StrategyScreenData } from './types';

type SectionProps = { section: StrategySection; isLast: boolean; sectionGroupId: string };

/**
 * The shared object is new on each render, so memo is what spares a section that work while its
 * three props stay the same.
 */
const StrategyScreenSection = memo(({ section, isLast, sectionGroupId }: SectionProps) => (
  <ServerSection
    section={section}
    registry={strategySections}
    service="StrategiesAndHoldings"
    shared={{ sectionContainerProps: { isLast }, sectionGroupId }}
    unknownMessage={`Received unsupported section type: __typename:${section.__typename} id:${section.sectionId}`}
  />
));

type StrategyScreenSectionListProps = {
  sections: readonly StrategySection[];
  sectionGroupAlertCallout: StrategyScreenData['alertCallout'];
  sectionGroupId: string;
  isActive: boolean;
  /**
   * Stops the list from scrolling while the chart is being scrubbed.
   */
  isScrubbingChart: boolean;
  targetSectionId?: string | null;
  scroll: SharedScroll;
};

/** One tab of a strategy's page. */
export const StrategyScreenSectionListMemo = memo(
  ({
    sections,
    sectionGroupAlertCallout,
    sectionGroupId,
    isActive,
    isScrubbingChart,
    targetSectionId,
    scroll,
  }: StrategyScreenSectionListProps) => {
    const dispatch = useDispatch();
    const { top } = useSafeAreaInsets();
    // Runs each time the tab becomes active, so returning to it is reported again, while a mounted
    // but inactive tab reports nothing. A group id "OVERVIEW" is sent as "overview-tab".
    useEffect(() => {
      if (!isActive) return;
      void dispatch(trackStrategyViewStrategyScreenTab({ componentId: `${sectionGroupId.toLowerCase()}-tab` }));
    }, [dispatch, isActive, sectionGroupId]);
    // Keeps its identity until the group changes. Unlike the tab event, it sends the group id
    // without lowercasing it.
    const trackSection = useCallback(
      (componentId: string) =>
        void dispatch(trackStrategyViewStrategyScreenSection({ componentId, parentComponentId: sectionGroupId })),
      [dispatch, sectionGroupId],
    );
    // The top inset is added to the header height: an inset of 47 makes the value 47 larger than
    // HEADER_MAX_HEIGHT.
    return (
      <SectionList
        sections={sections}
        renderSection={(section, isLast) => (
          <StrategyScreenSection section={section} isLast={isLast} sectionGroupId={sectionGroupId} />
        )}
        onSectionViewed={trackSection}
        alertCallout={sectionGroupAlertCallout}
        scroll={scroll}
        headerHeight={HEADER_MAX_HEIGHT + top}
        isActive={isActive}
        scrollEnabled={!isScrubbingChart}
        targetSectionId={targetSectionId}
      />
    );
  },
);
