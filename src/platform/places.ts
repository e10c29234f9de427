export interface PlaceSuggestion {
  place_id: string;
  description: string;
}

type PlacesConfig = { url: string; key: string; language: string; types: string; components: string };

/** Address autocomplete service. */
export const createPlaces = ({ url, key, language, types, components }: PlacesConfig) => {
  const request = async (path: string, question: Record<string, string>) => {
    const query = new URLSearchParams({ ...question, key, language, types, components });
    const response = await fetch(`${url}/${path}/json?${query.toString()}`);
    return response.json();
  };
  return {
    suggest: async (input: string): Promise<PlaceSuggestion[]> => {
      const { predictions }: { predictions?: PlaceSuggestion[] } = await request('autocomplete', { input });
      return predictions ?? [];
    },
    /** Full address in one line; undefined if the place has no details. */
    findAddress: async ({ place_id }: PlaceSuggestion): Promise<string | undefined> => {
      const { result }: { result?: { formatted_address?: string } } = await request('details', { place_id });
      return result && (result.formatted_address ?? '');
    },
  };
};
