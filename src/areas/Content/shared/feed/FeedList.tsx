import { type ReactElement, type Ref, useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { PreviewCard } from './PreviewCard';
import { type FeedListItem, PreviewContextProvider } from './previewContext';

interface FeedListProps {
  /** Scrolls with the cards. */
  header?: ReactElement;
  content: readonly FeedListItem[];
  /** Where the list is shown. */
  entryPoint: string;
  feedRef?: Ref<FlatList<FeedListItem>>;
}

/** Articles and recaps, one below the other. */
export const FeedList = ({ header, content, entryPoint, feedRef }: FeedListProps) => {
  const { length } = content;
  const renderItem = useCallback(
    ({ item, index }: { item: FeedListItem; index: number }) => (
      <PreviewContextProvider value={{ ...item, entryPoint, index }}>
        <PreviewCard isLast={index === length - 1} />
      </PreviewContextProvider>
    ),
    [entryPoint, length],
  );
  return (
    <FlatList
      ref={feedRef}
      data={content}
      keyExtractor={({ universalContentId }, place) => universalContentId || String(place)}
      ListHeaderComponent={header}
      renderItem={renderItem}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({ list: { paddingHorizontal: 20 } });
