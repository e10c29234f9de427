import type { NavigationArea } from './area';
import { gather } from './gather';

type SliceArea = Pick<NavigationArea, 'name' | 'slices'>;

/** The reducers of all areas under their names, in the order of their places. */
export const slicesInOrder = (areas: SliceArea[]) => {
  gather('slice', areas, ({ slices }) => slices);
  const placed = gather('place in the store', areas, ({ slices = {} }) =>
    Object.fromEntries(Object.entries(slices).map(([name, { at, reducer }]) => [at, { name, reducer }])),
  );
  // An object keeps numbers in their order.
  return Object.fromEntries(Object.values(placed).map(({ name, reducer }) => [name, reducer]));
};
