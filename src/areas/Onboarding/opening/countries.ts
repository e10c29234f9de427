import names from 'countries-list/minimal/countries.en.min.json';

import { compareTexts } from '../../../core/format/compareTexts';
import type { Country } from './openAccountState';

const nameOf: { [cca2: string]: string | undefined } = names;

export const unitedStates: Country = { cca2: 'US', name: 'United States' };

export const findCountry = (cca2?: string | null): Country | null => {
  const name = cca2 ? nameOf[cca2] : undefined;
  return cca2 && name ? { cca2, name } : null;
};

let sortedOptions: { label: string; value: Country }[] | undefined;

/** Picker options, sorted by name once. */
export const countryAnswers = () =>
  (sortedOptions ??= Object.entries(names)
    .map(([cca2, name]) => ({ label: name, value: { cca2, name } }))
    .sort((a, b) => compareTexts(a.label, b.label)));
