import { useEffect, useState } from 'react';

import { placesConfig } from '../../../core/config/config';
import { logFailure } from '../../../core/store/logFailure';
import { createPlaces, type PlaceSuggestion } from '../../../platform/places';

const SEARCH_DELAY = 200;
const MIN_LETTERS = 2;

export const places = createPlaces(placesConfig);

/** Address suggestions for a text. Late responses for an earlier text are dropped. */
export const useSuggestions = (text: string) => {
  const [found, setFound] = useState<{ text: string; suggestions: PlaceSuggestion[] }>({ text: '', suggestions: [] });
  useEffect(() => {
    if (text.length < MIN_LETTERS) return undefined;
    let isCurrent = true;
    const search = async () => {
      const suggestions = await places.suggest(text);
      if (isCurrent) setFound({ text, suggestions });
    };
    const timer = setTimeout(() => void logFailure(search()), SEARCH_DELAY);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text]);
  return text.length < MIN_LETTERS ? [] : found.suggestions;
};
