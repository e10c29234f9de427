/** A JSON object: neither an array nor null. */
export type JsonObject = Record<string, unknown>;

export const isJsonObject = (value: unknown): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Text from the service; undefined if it is empty or no string. */
export const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Value under a key chosen by the service. Ignores inherited properties. */
export const ownValue = <Value>(object: Record<string, Value> | null | undefined, key: string): Value | undefined =>
  object && Object.hasOwn(object, key) ? object[key] : undefined;

/** Keys that would let a merge modify the prototype of all objects. */
const UNSAFE_KEYS = new Set(['__proto__', 'prototype', 'constructor']);

/** Deep merge into a new object: objects are merged, other values are replaced by later ones. */
export const mergeJson = (...objects: unknown[]): JsonObject => {
  const merged: JsonObject = {};
  for (const object of objects) {
    if (!isJsonObject(object)) continue;
    for (const [key, value] of Object.entries(object)) {
      if (UNSAFE_KEYS.has(key) || value === undefined) continue;
      merged[key] = isJsonObject(value) ? mergeJson(merged[key], value) : value;
    }
  }
  return merged;
};

/**
 * Removes null fields at every depth: the service sends null for missing values, which schemas with optional fields
 * reject. List items are kept.
 */
export const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (!isJsonObject(value)) return value;
  const present = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(present.map(([key, field]) => [key, withoutNulls(field)]));
};
