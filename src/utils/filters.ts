// Drops null and undefined: `entries.filter(Defined)`.

export const Defined = <T>(value: T | null | undefined): value is T => value != null;

/** Drops all falsy values, including 0 and empty strings. */
export const BooleanFilter = <Value>(value: Value): value is Exclude<Value, false | 0 | '' | null | undefined> =>
  Boolean(value);

/** Alias used by older areas. */
export const Truthy = BooleanFilter;
