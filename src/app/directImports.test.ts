type Entries = Record<string, unknown>;
type Offer = { places: Map<string, { module: string; name: string }>; isList?: boolean };

const { readOffers } = jest.requireActual<{ readOffers: () => Map<string, Offer> }>('../../tools/direct-imports.cjs');
const load = (file: string) => jest.requireActual<Entries>(file);

test('a release takes from its own module what a list or a table offers', () => {
  const others: string[] = [];
  for (const [file, { places, isList }] of readOffers()) {
    for (const table of isList ? [load(file)] : (Object.values(load(file)) as Entries[])) {
      for (const [entry, value] of Object.entries(table)) {
        const place = places.get(entry);
        // An enumeration has no modules: each value is its own name.
        const direct = place?.module ? load(place.module)[place.name] : place && entry;
        if (direct !== value) others.push(entry);
      }
    }
  }
  // It is made in its table.
  expect(others).toEqual(['CrossFade']);
});
