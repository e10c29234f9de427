import { memo, type ReactElement, type Ref, useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PreviewCard } from './PreviewCard';
import { type FeedListItem, PreviewContextProvider } from './previewContext';

interface FeedListProps {
  /** Scrolls with the cards. */
  header?: ReactElement;
  content: readonly FeedListItem[];
  /** Where the list is shown. */
  entryPoint: string;
  feedRef?: Ref<FlatList<FeedListItem>>;
  /** Shown while there are no cards. */
  placeholder?: ReactElement;
}

interface FeedCardProps {
  item: FeedListItem;
  index: number;
  entryPoint: string;
  isLast: boolean;
}

/** Memoized, because the list re-renders its rows while scrolling. */
const FeedCard = memo(({ item, index, entryPoint, isLast }: FeedCardProps) => (
  <PreviewContextProvider value={{ ...item, entryPoint, index }}>
    <View style={styles.card}>
      <PreviewCard isLast={isLast} />
    </View>
  </PreviewContextProvider>
));

/** Articles and recaps, one below the other. */
export const FeedList = ({ header, content, entryPoint, feedRef, placeholder }: FeedListProps) => {
  const { length } = content;
  const renderItem = useCallback(
    ({ item, index }: { item: FeedListItem; index: number }) => (
      <FeedCard item={item} index={index} entryPoint={entryPoint} isLast={index === length - 1} />
    ),
    [entryPoint, length],
  );
  return (
    <FlatList
      ref={feedRef}
      data={content}
      keyExtractor={({ universalContentId }, index) => universalContentId || String(index)}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      renderItem={renderItem}
      initialNumToRender={6}
      windowSize={4}
    />
  );
};

const styles = StyleSheet.create({ card: { paddingHorizontal: 20 } });
