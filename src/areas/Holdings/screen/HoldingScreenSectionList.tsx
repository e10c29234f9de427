/*
 * Renders the server's sections in a scrolling list, looks up the component for each in a registry
 * and tracks the sections that come into view. A chart inside a section gets the setter for the
 * scrubbing state through a context, and the list stops scrolling while that state is true.
 */
import { memo, useCallback, useState } from 'react';

import { trackInteractionEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { SectionList } from '../../../sdui/sections/collapsing/SectionList';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { ChartScrubbingContext } from '../../Performance/shared/performance/ChartScrubbingContext';
import { holdingSections, type HoldingSection } from './sections/registry';

const trackHoldingViewHoldingScreenSection = ({ componentId }: { componentId: string }) =>
  trackInteractionEvent({ componentId, componentType: 'holding_screen_section', actionType: 'view' });

type SectionProps = { holdingInfoId: string; section: HoldingSection; isLast: boolean };

/**
 * Memoized because the list renders again whenever scrubbing starts or stops. The props stay equal
 * then, so the sections, among them the chart being scrubbed, are left alone.
 */
const HoldingScreenSection = memo(({ holdingInfoId, section, isLast }: SectionProps) => (
  <ServerSection
    section={section}
    registry={holdingSections}
    service="StrategiesAndHoldings"
    shared={{ holdingInfoId, sectionContainerProps: { isLast } }}
    unknownMessage={`Received unsupported section type: __typename:${section.__typename} id:${section.sectionId}`}
  />
));

type HoldingScreenSectionListProps = { holdingInfoId: string; sections: readonly HoldingSection[] | null };

/**
 * One shared array for a page without sections, so that null doesn't produce a new list on each
 * render.
 */
const none: HoldingSection[] = [];

/** Scrolling is disabled while a chart is scrubbed. */
export const HoldingScreenSectionListMemo = memo(({ holdingInfoId, sections }: HoldingScreenSectionListProps) => {
  const dispatch = useDispatch();
  // The context carries the setter itself. React keeps its identity, so a change of the state
  // doesn't rerender the charts that use it.
  const [isScrubbing, setScrubbing] = useState(false);
  const trackSection = useCallback(
    (componentId: string) => void dispatch(trackHoldingViewHoldingScreenSection({ componentId })),
    [dispatch],
  );
  return (
    <ChartScrubbingContext value={setScrubbing}>
      <SectionList
        sections={sections ?? none}
        renderSection={(section, isLast) => (
          <HoldingScreenSection holdingInfoId={holdingInfoId} section={section} isLast={isLast} />
        )}
        onSectionViewed={trackSection}
        scrollEnabled={!isScrubbing}
        endSpacing={5}
      />
    </ChartScrubbingContext>
  );
});
