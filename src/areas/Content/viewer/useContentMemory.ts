import { usePageMemory } from '../../../navigation/pageMemory';
import { useUniversalContentContext } from './contentContext';

interface Place {
  scrolled: number;
  /** For videos: undefined until the article was opened, by a press or by itself. */
  isArticleShown?: boolean;
}

const begin = (): Place => ({ scrolled: 0 });

/** Remembers the scroll position of the open content, and whether the article covers its video. */
export const useContentMemory = () => {
  const contentId = useUniversalContentContext()?.contentId;
  const [memory, remember] = usePageMemory(begin, { key: contentId });
  return [memory, remember] as const;
};
