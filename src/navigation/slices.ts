import type { NavigationArea } from './area';
import { gather } from './gather';

type SliceArea = Pick<NavigationArea, 'name' | 'slices'>;

/** The reducers of all areas under their names: first those with a place, in that order. */
export const slicesInOrder = (areas: SliceArea[]) => {
  gather('slice', areas, ({ slices }) => slices);
  const placed = gather('place in the store', areas, ({ slices = {} }) =>
    Object.fromEntries(Object.entries(slices).map(([name, { at, reducer }]) => [at ?? name, { name, reducer }])),
  );
  // An object has its numbers first, in their order.
  return Object.fromEntries(Object.values(placed).map(({ name, reducer }) => [name, reducer]));
};
