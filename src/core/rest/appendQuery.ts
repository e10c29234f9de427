import { baseUrl } from '../config/config';

export type Query = Record<string, string | number | boolean | null | undefined>;

export const withSlash = (path: string) => (path.startsWith('/') ? path : `/${path}`);

/** Adds or replaces query parameters. Null and undefined are left out. */
export const appendQuery = (path: string, query: Query) => {
  const url = new URL(baseUrl + withSlash(path));
  for (const [name, value] of Object.entries(query)) {
    if (value !== null && value !== undefined) url.searchParams.set(name, String(value));
  }
  return url.pathname + url.search;
};
