/** An object as the service sends it: neither a list nor null. */
export type JsonObject = Record<string, unknown>;

export const isJsonObject = (value: unknown): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A text of the service; an empty one counts as none. */
export const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The value under a key that the service has chosen. What every object inherits is not its own. */
export const ownValue = <Value>(object: Record<string, Value> | null | undefined, key: string): Value | undefined =>
  object && Object.hasOwn(object, key) ? object[key] : undefined;

/** Keys by which a merge would reach into every object of the app. */
const UNSAFE_KEYS = new Set(['__proto__', 'prototype', 'constructor']);

/** A new object of all given ones: objects are merged key by key, anything else is replaced by what comes later. */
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
 * The same without its fields that are null, at every depth: so the service writes what isn't there, and a schema with
 * optional fields refuses them. Lists keep all their entries.
 */
export const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (!isJsonObject(value)) return value;
  const present = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(present.map(([key, field]) => [key, withoutNulls(field)]));
};
