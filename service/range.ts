/** Part of a file that a `Range` header requests. iPhones only play films from servers that support this. */
export const readRange = (header: string | undefined, { length }: Buffer) => {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  if (!first || Number(first) >= length) return undefined;
  return { first: Number(first), last: Math.min(Number(last || Infinity), length - 1) };
};
