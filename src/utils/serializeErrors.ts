const MAX_DEPTH = 12;

const plainError = (error: Error, above: unknown[]): object => ({
  name: error.name,
  message: error.message,
  stack: error.stack,
  ...(error.cause !== undefined && { cause: plain(error.cause, above) }),
});

const plain = (value: unknown, above: unknown[]): unknown => {
  try {
    return copy(value, above);
  } catch {
    return '[unreadable]';
  }
};

const copy = (value: unknown, above: unknown[]): unknown => {
  if (typeof value === 'bigint') return `${value}`;
  if (typeof value !== 'object' || value === null) return value;
  if (above.includes(value) || above.length > MAX_DEPTH) return '[left out]';
  const here = [...above, value];
  if (value instanceof Error) return plainError(value, here);
  if (Array.isArray(value)) return value.map((entry) => plain(entry, here));
  if ('toJSON' in value && typeof value.toJSON === 'function') return value.toJSON();
  return Object.fromEntries(Object.entries(value).map(([field, entry]) => [field, plain(entry, here)]));
};

/** Copy that can always be serialised as JSON. Errors keep their own fields, not attached data such as responses. */
export const serializeErrors = (value: unknown) => plain(value, []);
