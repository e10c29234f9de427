import { withoutNulls } from './json';

test('null fields are removed at every depth', () => {
  const sent = { a: null, b: 0, c: { d: null, e: [{ f: null, g: '' }, null, false] } };
  expect(withoutNulls(sent)).toEqual({ b: 0, c: { e: [{ g: '' }, null, false] } });
  expect(Object.keys(withoutNulls({ a: null }) as object)).toEqual([]);
  expect(withoutNulls(null)).toBeNull();
});
