import { type ComponentProps, type ReactElement, useEffect, useMemo, useState } from 'react';
import { Animated, type FlatList, type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';

import { SectionSeparatorSpacer } from '../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';
import { scrollPadding } from '../../../platform/scrollPadding';
import { ListPlace, type Shown } from './ListPlace';
import type { SharedScroll } from './sharedScroll';

type Callout = ComponentProps<typeof AlertCallout>;

// Its types reject read-only arrays.
const AnimatedList = Animated.FlatList as unknown as typeof FlatList;

type SectionListProps<Section> = Partial<Shown> &
  Pick<Shown, 'onSectionViewed'> & {
    sections: readonly Section[];
    renderSection: (section: Section, isLast: boolean) => ReactElement;
    /** Shown above the sections. */
    alertCallout?: Callout | null;
    /** Scroll position shared with a header on top of the list. */
    scroll?: SharedScroll;
    scrollEnabled?: boolean;
    /** Space above the first section, in grid units. */
    startSpacing?: number;
    /** Space below the last section, in grid units. */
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

/** List cell that reports the position of its section. */
const createCell = (place: ListPlace) =>
  function SectionCell({ cellKey, index: _index, item: _item, onLayout, ...view }: CellProps) {
    const reportLayout = (event: LayoutChangeEvent) => {
      place.placeSection(cellKey, event.nativeEvent.layout.y);
      onLayout?.(event);
    };
    return <View {...view} onLayout={reportLayout} />;
  };

/** Sections of a page that the service describes, in a scrolling list. */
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
  // In an effect, so that the header only moves after everything is rendered.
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
        style={scrollPadding(headerHeight, 4 * endSpacing)}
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
