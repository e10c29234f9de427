export interface PlaceSuggestion {
  place_id: string;
  description: string;
}

type PlacesConfig = { url: string; key: string; language: string; types: string; components: string };

/** The service that finds addresses while they are typed. */
export const createPlaces = ({ url, key, language, types, components }: PlacesConfig) => {
  const ask = async (path: string, question: Record<string, string>) => {
    const query = new URLSearchParams({ ...question, key, language, types, components });
    const response = await fetch(`${url}/${path}/json?${query.toString()}`);
    return response.json();
  };
  return {
    suggest: async (input: string): Promise<PlaceSuggestion[]> => {
      const { predictions }: { predictions?: PlaceSuggestion[] } = await ask('autocomplete', { input });
      return predictions ?? [];
    },
    /** The whole address in one line; nothing for a place that has no details. */
    findAddress: async ({ place_id }: PlaceSuggestion): Promise<string | undefined> => {
      const { result }: { result?: { formatted_address?: string } } = await ask('details', { place_id });
      return result && (result.formatted_address ?? '');
    },
  };
};
