type Entries = Record<string, unknown>;
type Offer = { places: Map<string, { module: string; name: string }>; isList?: boolean };

const { readOffers } = jest.requireActual<{ readOffers: () => Map<string, Offer> }>('../../tools/direct-imports.cjs');
const load = (file: string) => jest.requireActual<Entries>(file);

test('direct imports in release builds return the same exports as the package’s index', () => {
  const others: string[] = [];
  for (const [file, { places, isList }] of readOffers()) {
    for (const table of isList ? [load(file)] : (Object.values(load(file)) as Entries[])) {
      for (const [entry, value] of Object.entries(table)) {
        const place = places.get(entry);
        // Enumerations have no modules: each value is its own name.
        const direct = place?.module ? load(place.module)[place.name] : place && entry;
        if (direct !== value) others.push(entry);
      }
    }
  }
  // `CrossFade` is created inside the table itself.
  expect(others).toEqual(['CrossFade']);
});
