const address = /\b(https?|wss?):\/\/[^\s"'?#]*[?#][^\s"']*/g;
const queryField = /^(http|url)\.(query|fragment)$/;

/** Copy with the query removed from every URL: queries can contain data that must not be reported. */
export const stripUrlQueries = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.replace(address, (whole) => whole.split(/[?#]/)[0]!) as Value;
  if (Array.isArray(value)) return value.map(stripUrlQueries) as Value;
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value;
  const kept = Object.entries(value).filter(([field]) => !queryField.test(field));
  return Object.fromEntries(kept.map(([field, entry]) => [field, stripUrlQueries(entry)])) as Value;
};
