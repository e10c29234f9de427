import { type ComponentProps, type ReactElement, useEffect, useMemo, useState } from 'react';
import { Animated, type FlatList, type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';

import { SectionSeparatorSpacer } from '../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';
import { clearEdges } from '../../../platform/clearEdges';
import { ListPlace, type Shown } from './ListPlace';
import type { SharedScroll } from './sharedScroll';

type Callout = ComponentProps<typeof AlertCallout>;

// Its own type takes no list that is only read.
const AnimatedList = Animated.FlatList as unknown as typeof FlatList;

type SectionListProps<Section> = Partial<Shown> &
  Pick<Shown, 'onSectionViewed'> & {
    sections: readonly Section[];
    renderSection: (section: Section, isLast: boolean) => ReactElement;
    /** Stands above the sections. */
    alertCallout?: Callout | null;
    /** What a header over the list follows. */
    scroll?: SharedScroll;
    scrollEnabled?: boolean;
    /** Above the first section, in grid units. */
    startSpacing?: number;
    /** Beneath the last section, in grid units. */
    endSpacing?: number;
  };

const HeaderError = ({ alertCallout }: { alertCallout: Callout }) => (
  <>
    <VelorPadded horizontalOnly useFlex={false}>
      <AlertCallout {...alertCallout} />
    </VelorPadded>
    <SectionSeparatorSpacer />
  </>
);

type CellProps = ViewProps & { cellKey: string; index: number; item: unknown };

/** It tells where each section lies. */
const createCell = (place: ListPlace) =>
  function SectionCell({ cellKey, index: _index, item: _item, onLayout, ...view }: CellProps) {
    const tell = (event: LayoutChangeEvent) => {
      place.placeSection(cellKey, event.nativeEvent.layout.y);
      onLayout?.(event);
    };
    return <View {...view} onLayout={tell} />;
  };

/** The sections that the service has put on a page, one beneath the other. */
export const SectionList = <Section extends { sectionId: string }>({
  sections,
  renderSection,
  onSectionViewed,
  alertCallout,
  scroll,
  scrollEnabled,
  startSpacing,
  endSpacing = 25,
  isActive = true,
  headerHeight = 0,
  targetSectionId,
}: SectionListProps<Section>) => {
  const [place] = useState(() => new ListPlace(scroll));
  const [Cell] = useState(() => createCell(place));
  // The header takes a new place only once all of it has been drawn.
  useEffect(() => {
    place.show({ isActive, headerHeight, targetSectionId, onSectionViewed });
  }, [place, isActive, headerHeight, targetSectionId, onSectionViewed]);

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={place.onTouch}>
      <AnimatedList
        ref={place.list}
        data={sections}
        keyExtractor={({ sectionId }) => sectionId}
        renderItem={({ item, index }) => renderSection(item, index === sections.length - 1)}
        CellRendererComponent={Cell}
        viewabilityConfigCallbackPairs={place.viewability}
        ListHeaderComponent={
          <>
            <SectionSeparatorSpacer spacing={startSpacing} />
            {alertCallout && <HeaderError alertCallout={alertCallout} />}
          </>
        }
        ListFooterComponent={<Spacer.V spacing={endSpacing} />}
        contentContainerStyle={{ paddingTop: headerHeight }}
        style={clearEdges(headerHeight, 4 * endSpacing)}
        scrollIndicatorInsets={{ right: 1 }}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        onScroll={useMemo(() => place.scrollHandler(isActive), [place, isActive])}
        onLayout={place.onLayout}
        onContentSizeChange={place.onContentSizeChange}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
