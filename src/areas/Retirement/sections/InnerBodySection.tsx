import { StyleSheet, View } from 'react-native';

import { type SectionRegistry, ServerSection } from '../../../sdui/sections/ServerSection';
import { TransferTimeline } from '../../Activity/shared/timeline/TransferTimeline';
import type { BodySection, SectionOf } from '../pages/page';
import { BoxButtonGridSection, ButtonRow } from './buttons';
import { CalloutsGridSection, DescriptionGridSection } from './Grids';
import { InputRow } from './InputRow';

const Timeline = ({ section: { timelineSteps } }: { section: SectionOf<'TimelineSteps'> }) =>
  timelineSteps?.length ? (
    <TransferTimeline timelineSteps={timelineSteps} currentScreen="IRARolloverNavigateToScreen" />
  ) : null;

const registry: SectionRegistry<BodySection> = {
  CalloutsGrid: CalloutsGridSection,
  DescriptionsGrid: DescriptionGridSection,
  TimelineSteps: Timeline,
  ButtonRow,
  InputRow,
  BoxButtonGrid: BoxButtonGridSection,
};

/** Skip section types that only later versions of the app know, without an error report. */
const isKnown = ({ __typename }: BodySection) => Object.hasOwn(registry, __typename);

export const InnerBodySection = ({ bodySection }: { bodySection?: BodySection[] | null }) => (
  <View style={styles.sections}>
    {bodySection?.filter(isKnown).map((section, index) => (
      <ServerSection
        key={`${index} ${section.__typename}`}
        section={section}
        registry={registry}
        feature="rollover"
        service="Retirement"
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ sections: { paddingTop: 32, gap: 24 } });
