// For lists with empty places: `entries.filter(Defined)`.

export const Defined = <T>(value: T | null | undefined): value is T => value != null;

/** Drops what counts as false too: 0, an empty text. */
export const BooleanFilter = <Value>(value: Value): value is Exclude<Value, false | 0 | '' | null | undefined> =>
  Boolean(value);

/** What older areas call it. */
export const Truthy = BooleanFilter;
