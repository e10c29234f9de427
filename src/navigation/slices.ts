import type { NavigationArea } from './area';
import { mergeByName } from './mergeByName';

type SliceArea = Pick<NavigationArea, 'name' | 'slices'>;

/** Reducers of all areas by name: first those with a position, in that order. */
export const slicesInOrder = (areas: SliceArea[]) => {
  mergeByName('slice', areas, ({ slices }) => slices);
  const placed = mergeByName('place in the store', areas, ({ slices = {} }) =>
    Object.fromEntries(Object.entries(slices).map(([name, { at, reducer }]) => [at ?? name, { name, reducer }])),
  );
  // JavaScript objects list integer keys first, in ascending order.
  return Object.fromEntries(Object.values(placed).map(({ name, reducer }) => [name, reducer]));
};
