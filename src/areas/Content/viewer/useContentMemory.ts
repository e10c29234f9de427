import { usePageMemory } from '../../../navigation/pageMemory';
import { useUniversalContentContext } from './contentContext';

interface Place {
  scrolled: number;
  filmMillis: number;
  /** Unknown until the film was left. */
  isArticleShown?: boolean;
}

const begin = (): Place => ({ scrolled: 0, filmMillis: 0 });

/** How far somebody has got with the content that is open. */
export const useContentMemory = () => {
  const contentId = useUniversalContentContext()?.contentId;
  const [place, remember] = usePageMemory(begin, { key: contentId });
  return [place, remember] as const;
};
