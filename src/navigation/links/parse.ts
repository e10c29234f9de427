import type { LinkRoute, QueryValue } from './matcher';

const LINK_PREFIX = 'velorinvest://velornative';

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

const readValue = (text?: string): QueryValue => {
  if (text === 'true' || text === 'false') return text === 'true';
  return text === '' || (text !== undefined && DECIMAL.test(text)) ? Number(text) : text;
};

/** Path and query of an app link; null for any other link. */
export const getPathParams = (url: string) => {
  const rest = url.startsWith(LINK_PREFIX) ? url.slice(LINK_PREFIX.length) : null;
  return rest !== null && (rest === '' || rest[0] === '/' || rest[0] === '?') ? rest : null;
};

export const parsePath = (text: string): LinkRoute => {
  const [path = '', queryText] = text.split('?');
  // Anyone can write a link: without a prototype, its keys can't overwrite inherited properties.
  const query: LinkRoute['query'] = Object.create(null);
  for (const piece of queryText?.split('&') ?? []) {
    const [key = '', value] = piece.split('=');
    query[key] = readValue(value);
  }
  return { path, query };
};
