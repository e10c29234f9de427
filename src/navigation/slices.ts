import type { Area, Slice } from './area';
import { refuseEqual } from './placed';

/** The reducers of all areas under their names, in the order of their places. */
export const slicesInOrder = (areas: Area[]) => {
  const slices = areas.flatMap(({ slices = {} }): [string, Slice][] => Object.entries(slices));
  const names = slices.map(([name]) => name);
  refuseEqual('slice', names);
  refuseEqual(
    'place in the store',
    slices.map(([, { at }]) => at),
  );
  return Object.fromEntries(
    slices.sort(([, one], [, other]) => one.at - other.at).map(([name, { reducer }]) => [name, reducer]),
  );
};
