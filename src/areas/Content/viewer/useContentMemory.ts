import { usePageMemory } from '../../../navigation/pageMemory';
import { useUniversalContentContext } from './contentContext';

interface Place {
  scrolled: number;
  /** Of a film: undecided until somebody asked for its article, or that came by itself. */
  isArticleShown?: boolean;
}

const begin = (): Place => ({ scrolled: 0 });

/** How far somebody has got with the content that is open. */
export const useContentMemory = () => {
  const contentId = useUniversalContentContext()?.contentId;
  const [place, remember] = usePageMemory(begin, { key: contentId });
  return [place, remember] as const;
};
