/**
 * Makes an id safe to stand in a path. Ids also come from links, and `..` would call another endpoint
 * with the user's token.
 */
export const pathSegment = (id: string | number) => {
  const text = String(id);
  if (text === '' || text === '.' || text === '..') throw new Error(`"${text}" can't be part of a path`);
  return encodeURIComponent(text);
};
