import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';

import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { FeedList } from '../shared/feed/FeedList';
import { MIN_CARD_HEIGHT } from '../shared/feed/PreviewCard';
import type { FeedListItem } from '../shared/feed/previewContext';
import { ErrorMessage } from './ErrorMessage';
import { useLastKnown } from './useLastKnown';

const MIN_HEIGHT = 180;

type FeedProps = Pick<ComponentProps<typeof FeedList>, 'entryPoint' | 'feedRef'> & {
  /** Scrolls with the cards. Also shown while loading and after a failure. */
  header?: ReactElement;
  /** Undefined while loading and after a failure. */
  items?: readonly FeedListItem[];
  isLoading: boolean;
};

const none: FeedListItem[] = [];

/**
 * Feed with filters. Its placeholder is as long as the last content, so that the page keeps its length while loading.
 */
export const Feed = ({ items, isLoading, ...list }: FeedProps) => {
  const last = useLastKnown(items) ?? none;
  const placeholder = isLoading ? (
    <View style={{ height: Math.max(MIN_HEIGHT, last.length * MIN_CARD_HEIGHT) }}>
      <Spinner height={MIN_HEIGHT} />
    </View>
  ) : (
    <ErrorMessage />
  );
  return <FeedList {...list} content={items ?? none} placeholder={items ? undefined : placeholder} />;
};
