import type { ReactElement } from 'react';
import { RefreshControl, SectionList, StyleSheet, View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { ListItem } from '../../design/widgets/list/ListItem';
import { useRefreshableContext } from '../../design/widgets/page/refreshContext';

interface LongListProps<Row> {
  /** Sections with an optional heading. */
  sections: readonly { title?: string; data: readonly Row[] }[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
}

const Heading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <VelorText.SubtitleTwo role="heading">{title}</VelorText.SubtitleTwo>
  </View>
);

/** Virtualized list with dividers, which fills the page. */
export const LongList = <Row,>({ sections, keyOf, renderRow }: LongListProps<Row>) => {
  const { isRefreshablePage, isRefreshing, refresh } = useRefreshableContext();
  return (
    <SectionList
      sections={sections}
      keyExtractor={keyOf}
      renderSectionHeader={({ section }) => (section.title ? <Heading title={section.title} /> : null)}
      renderItem={({ item }) => renderRow(item)}
      ItemSeparatorComponent={ListItem.Divider}
      stickySectionHeadersEnabled={false}
      refreshControl={
        isRefreshablePage ? <RefreshControl refreshing={isRefreshing} onRefresh={() => refresh()} /> : undefined
      }
      initialNumToRender={15}
      // Renders two screen heights above and below the visible part.
      windowSize={5}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  heading: { paddingTop: 20, paddingBottom: 8 },
});
