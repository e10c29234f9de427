import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';

import type { StoreState } from '../../../core/store/types';
import { usePageMemory } from '../../../navigation/pageMemory';
import type { FeedListItem } from '../shared/feed/previewContext';

/** Remembers the filter of a feed. Scrolls the feed to its top when the filter changes. */
export const useFilter = (begin: (state: StoreState) => { chosen?: string }, isAnimated: boolean) => {
  const feedRef = useRef<FlatList<FeedListItem>>(null);
  const [{ chosen }, remember] = usePageMemory(begin, { key: 'filter' });
  const onFilterChange = useCallback(
    (id: string) => {
      remember({ chosen: id });
      feedRef.current?.scrollToOffset({ offset: 0, animated: isAnimated });
    },
    [remember, isAnimated],
  );
  return { chosen, onFilterChange, feedRef };
};
