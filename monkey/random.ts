/** Random numbers from a seed: the same seed repeats the same walk. */
export const createRandom = (seed: string) => {
  let state = Array.from(seed).reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16777619), 2166136261);
  const random = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next: random,
    is: (share: number) => random() < share,
    pick: <Item>(list: readonly Item[]) => list[Math.floor(random() * list.length)]!,
  };
};

export type Random = ReturnType<typeof createRandom>;
