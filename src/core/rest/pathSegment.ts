/**
 * Encodes an id for use in a URL path. Ids can come from links, and `..` would call another endpoint with the user's
 * token.
 */
export const pathSegment = (id: string | number) => {
  const text = String(id);
  if (text === '' || text === '.' || text === '..') throw new Error(`"${text}" can't be part of a path`);
  return encodeURIComponent(text);
};
