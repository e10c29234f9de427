/** A filter that drops empty places: `list.filter(Defined)`. */
export const Defined = <T>(value: T | null | undefined): value is T => value != null;

export const Truthy = <T>(value: T | null | undefined | false | 0 | ''): value is T => Boolean(value);
