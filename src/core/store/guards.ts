import { BooleanFilter } from '../BooleanFilter';

/** A filter that drops empty places: `list.filter(Defined)`. */
export const Defined = <T>(value: T | null | undefined): value is T => value != null;

/** What older areas call it. */
export const Truthy = BooleanFilter;
