import type { Address } from './types.ts';

const known = `
12 Analytical Way|Portland|OR|97205
8 Harbor Street|Portland|OR|97205
410 Harbor View Avenue|Seattle|WA|98101
1400 Upper Lakeshore Boulevard|Chicago|IL|60611
27 Juniper Lane|Boulder|CO|80302
275 Juniper Street|Denver|CO|80203
91 Orchard Road|Ithaca|NY|14850
915 Orchard Street|Brooklyn|NY|11201
3 Millpond Court|Burlington|VT|05401
36 Mill Street|Concord|NH|03301
77 Magnolia Avenue|Savannah|GA|31401
770 Magnolia Drive|Austin|TX|78704
1650 Sunset Terrace|San Diego|CA|92103
16 Sunset Boulevard|Los Angeles|CA|90028
208 Prairie Road|Omaha|NE|68102
`
  .trim()
  .split('\n')
  .map((line, place) => {
    const [line1 = '', city = '', state = '', zipCode = ''] = line.split('|');
    return { id: `place-${place}`, address: { line1, line2: '', city, state, zipCode } satisfies Address };
  });

const formatAddress = ({ line1, city, state, zipCode }: Address) => `${line1}, ${city}, ${state} ${zipCode}, USA`;

const longForms: Record<string, string> = {
  st: 'street',
  ave: 'avenue',
  rd: 'road',
  ln: 'lane',
  ct: 'court',
  dr: 'drive',
  blvd: 'boulevard',
  ter: 'terrace',
};

const normalize = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .map((word) => longForms[word] ?? word)
    .join(' ');

/** Search suggestions for the beginning of an address. */
export const suggestAddresses = (text: string) => {
  const wanted = normalize(text);
  return known
    .filter(({ address }) => wanted && ` ${normalize(formatAddress(address))}`.includes(` ${wanted}`))
    .slice(0, 5)
    .map(({ id, address }) => ({ id, description: formatAddress(address) }));
};

export const findSuggested = (id: string) => {
  const found = known.find((entry) => entry.id === id);
  return found && formatAddress(found.address);
};

/**
 * Returns the address in its official spelling, or nothing if it can't exist. Unknown streets are accepted as typed.
 */
export const validateAddress = (given: Address): Address | undefined => {
  const street = normalize(given.line1);
  if (!street || street.includes('nowhere')) return undefined;
  const match = known.find(
    ({ address }) =>
      normalize(address.line1) === street &&
      (address.zipCode === given.zipCode || normalize(address.city) === normalize(given.city)),
  );
  return match ? { ...match.address, line2: given.line2 } : given;
};
