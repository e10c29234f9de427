/*
 * Joins the routes of all areas and the developer routes into one table at load, and finds the
 * entry for a request by method and path. Loading fails if two routes share a name. The table is
 * sorted once, so `findRoute` can take the first fit.
 */
import type { Route } from './area.ts';
import { areas } from './areas.ts';
import { devRoutes } from './devRoutes.ts';

interface Entry {
  name: string;
  method: string;
  parts: string[];
  answer: Route;
}

const entries: Entry[] = [...areas, { routes: devRoutes }].flatMap(({ routes = {} }) =>
  Object.entries(routes).map(([name, answer]) => {
    const [method = '', path = ''] = name.split(' ');
    return { name, method, parts: path.split('/'), answer };
  }),
);

const taken = new Set<string>();
for (const { name } of entries) {
  if (taken.has(name)) throw new Error(`Two areas answer ${name}`);
  taken.add(name);
}
// Prefers fixed path segments over parameters.
entries.sort(
  (a, b) => a.parts.filter((p) => p.startsWith(':')).length - b.parts.filter((p) => p.startsWith(':')).length,
);

export const findRoute = (method: string, path: string) => {
  const given = path.split('/');
  for (const entry of entries) {
    if (entry.method !== method || entry.parts.length !== given.length) continue;
    const params: Record<string, string> = {};
    const fits = entry.parts.every((part, place) => {
      if (!part.startsWith(':')) return part === given[place];
      // Decoding after the split keeps an encoded slash, "%2F", inside one parameter.
      params[part.slice(1)] = decodeURIComponent(given[place]!);
      // A parameter needs a value: "/a/" does not fit "/a/:id".
      return given[place] !== '';
    });
    if (fits) return { name: entry.name, answer: entry.answer, params };
  }
  return undefined;
};
