import type { Placed } from './area';

/** What several areas put at their places, in the order of the places. */
export const inOrder = <T>(contributions: (Placed<T> | undefined)[]) =>
  contributions
    .flatMap((places = {}) => Object.entries(places))
    .map(([place, value]) => ({ place: Number(place), value }))
    .sort((one, other) => one.place - other.place);

/** Two areas that give the same thing would hide each other: that is a mistake in one of them. */
export const refuseEqual = (what: string, given: (string | number)[]) => {
  const twice = given.filter((one, at) => given.indexOf(one) !== at);
  if (twice.length) throw new Error(`Several areas give the ${what} ${[...new Set(twice)].join(', ')}`);
};
