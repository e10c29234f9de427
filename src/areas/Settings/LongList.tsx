import type { ReactElement } from 'react';
import { RefreshControl, SectionList, StyleSheet, View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { ListItem } from '../../design/widgets/list/ListItem';
import { useRefreshableContext } from '../../design/widgets/page/refreshContext';

interface LongListProps<Row> {
  /** The headings and what stands under each; one without a heading is drawn without. */
  parts: readonly { title?: string; data: readonly Row[] }[];
  keyOf: (row: Row) => string;
  draw: (row: Row) => ReactElement;
}

const Heading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <VelorText.SubtitleTwo role="heading">{title}</VelorText.SubtitleTwo>
  </View>
);

/** Rows with lines between them, of which only those around the screen are mounted. It fills its page. */
export const LongList = <Row,>({ parts, keyOf, draw }: LongListProps<Row>) => {
  const { isRefreshablePage, isRefreshing, refresh } = useRefreshableContext();
  return (
    <SectionList
      sections={parts}
      keyExtractor={keyOf}
      renderSectionHeader={({ section }) => (section.title ? <Heading title={section.title} /> : null)}
      renderItem={({ item }) => draw(item)}
      ItemSeparatorComponent={ListItem.Divider}
      stickySectionHeadersEnabled={false}
      refreshControl={
        isRefreshablePage ? <RefreshControl refreshing={isRefreshing} onRefresh={() => refresh()} /> : undefined
      }
      initialNumToRender={15}
      // Two screenfuls on either side.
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
