/** Returns the items in random order, so that their position doesn't influence a choice. */
export const shuffle = <Item>(items: readonly Item[], random = Math.random): Item[] => {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
};
