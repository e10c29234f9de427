import { Select } from '../../../design/widgets/select/Select';
import { countryAnswers } from './countries';
import type { Country } from './openAccountState';

type CountrySelectProps = { label: string; selected: Country; onSelect: (country: Country) => void };

export const CountrySelect = ({ label, selected, onSelect }: CountrySelectProps) => (
  <Select
    name={label}
    label={label}
    options={countryAnswers()}
    selected={{ label: selected.name, value: selected }}
    onSelect={({ value }) => onSelect(value)}
  />
);
