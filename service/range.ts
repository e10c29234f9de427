/** The part of a file that a `Range` header asks for, as iPhones do for films: they refuse a film without it. */
export const readRange = (header: string | undefined, { length }: Buffer) => {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  if (!first || Number(first) >= length) return undefined;
  return { first: Number(first), last: Math.min(Number(last || Infinity), length - 1) };
};
