import type { RestRequest, Route } from './area.ts';
import { areas } from './areas.ts';
import { asRecord } from './body.ts';
import type { Context } from './context.ts';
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
      params[part.slice(1)] = decodeURIComponent(given[place]!);
      return given[place] !== '';
    });
    if (fits) return { name: entry.name, answer: entry.answer, params };
  }
  return undefined;
};

const readRequestId = ({ query, body }: RestRequest) => {
  const { requestId } = asRecord(body.transfer ?? body);
  return query.get('requestId') ?? requestId;
};

/** Runs a request only once per request id. Repeated requests get the first answer. */
export const answerOnce = async (answer: Route, request: RestRequest, context: Context) => {
  const requestId = readRequestId(request);
  const run = async () => answer(request, context);
  if (typeof requestId !== 'string' || !requestId || !context.investor) return run();
  const { answers } = context.backend;
  const key = JSON.stringify([context.investor.userId, requestId]);
  const known = answers.get(key) ?? run();
  answers.set(key, known);
  // A refused request changed nothing, so it can be retried.
  known.catch(() => answers.delete(key));
  return known;
};
