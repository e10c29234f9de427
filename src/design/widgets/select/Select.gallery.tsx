import { useState } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { Select } from './Select';
import { SelectableOptionList } from './SelectableOptionList';
import { SelectV2 } from './SelectV2';
import { VDLDropdown } from './VDLDropdown';

const frequencies = [
  { title: 'Weekly', subtitle: 'Every Monday' },
  { title: 'Monthly', subtitle: 'On the first' },
  { title: 'Never', disabled: true },
];

const Single = () => {
  const [chosen, setChosen] = useState('Monthly');
  return (
    <SelectableOptionList
      options={frequencies.map((option) => ({ ...option, value: option.title, isSelected: option.title === chosen }))}
      onSelectionChanged={setChosen}
    />
  );
};

const multiple = (variant: 'default' | 'low-emphasis', noBorders?: boolean) =>
  function Multiple() {
    const [chosen, setChosen] = useState(['Weekly']);
    return (
      <SelectableOptionList
        multi
        variant={variant}
        noBorders={noBorders}
        options={frequencies.map((option) => ({
          ...option,
          value: option.title,
          isSelected: chosen.includes(option.title),
        }))}
        onSelectionChanged={setChosen}
      />
    );
  };

const WithMore = () => (
  <SelectV2 selected title="Weekly" subtitle="On a day of your choice">
    <VelorText.BodyTwo>Mon Tue Wed Thu Fri</VelorText.BodyTwo>
  </SelectV2>
);

const countries = ['Canada', 'United States'].map((label) => ({ label, value: label }));

const Picker = () => {
  const [country, setCountry] = useState(countries[0]);
  return (
    <View>
      <Select name="country" label="Country" options={countries} selected={country} onSelect={setCountry} />
    </View>
  );
};

const Dropdown = () => {
  const [country, setCountry] = useState('');
  const options = countries.map(({ label, value }) => ({ title: label, value }));
  return (
    <VDLDropdown label="Country" placeholder="Select Country" options={options} value={country} onChange={setCountry} />
  );
};

export const examples = {
  Dropdown,
  Single,
  Multiple: multiple('default'),
  NoBorders: multiple('default', true),
  LowEmphasis: multiple('low-emphasis'),
  WithMore,
  Picker,
};
