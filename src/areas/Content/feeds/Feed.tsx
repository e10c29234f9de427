import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';

import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { FeedList } from '../shared/feed/FeedList';
import { CARD_HEIGHT } from '../shared/feed/PreviewCard';
import type { FeedListItem } from '../shared/feed/previewContext';
import { ErrorMessage } from './ErrorMessage';
import { useNewest } from './useNewest';

const LEAST_HEIGHT = 180;

type FeedProps = Pick<ComponentProps<typeof FeedList>, 'entryPoint' | 'feedRef'> & {
  /** Scrolls with the cards, and stays whatever becomes of them. */
  header?: ReactElement;
  /** Missing while there is nothing to show. */
  items?: readonly FeedListItem[];
  isLoading: boolean;
};

const none: FeedListItem[] = [];

/** A feed that can be filtered: while others load, the page keeps its length. */
export const Feed = ({ items, isLoading, ...list }: FeedProps) => {
  const last = useNewest(items) ?? none;
  const placeholder = isLoading ? (
    <View style={{ height: Math.max(LEAST_HEIGHT, last.length * CARD_HEIGHT) }}>
      <Spinner height={LEAST_HEIGHT} />
    </View>
  ) : (
    <ErrorMessage />
  );
  return <FeedList {...list} content={items ?? none} placeholder={items ? undefined : placeholder} />;
};
