/** Keeps the present entries of a list: `entries.filter(BooleanFilter)`. */
export const BooleanFilter = <Value>(value: Value): value is Exclude<Value, false | 0 | '' | null | undefined> =>
  Boolean(value);
