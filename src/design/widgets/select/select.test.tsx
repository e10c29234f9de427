import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { render } from '../../testing/render';
import { Select } from './Select';
import { SelectableOptionList } from './SelectableOptionList';

const days = ['Mon', 'Tue', 'Wed'];
const options = (...selected: string[]) =>
  days.map((day) => ({ title: day, value: day, isSelected: selected.includes(day) }));

const pressed = async (role: 'radio' | 'checkbox', name: string, onSelectionChanged: jest.Mock) => {
  onSelectionChanged.mockClear();
  await fireEvent.press(screen.getByRole(role, { name }));
  await waitFor(() => expect(onSelectionChanged).toHaveBeenCalledTimes(1));
  return onSelectionChanged.mock.calls[0][0];
};

test('single choice: a selected option stays selected', async () => {
  const onSelectionChanged = jest.fn();
  await render(<SelectableOptionList options={options('Tue')} onSelectionChanged={onSelectionChanged} />);
  expect(screen.getByRole('radio', { name: 'Tue', checked: true })).toBeOnTheScreen();
  expect(await pressed('radio', 'Mon', onSelectionChanged)).toBe('Mon');
  expect(await pressed('radio', 'Tue', onSelectionChanged)).toBe('Tue');
});

test('multiple choice: a new option is added at the end', async () => {
  const onSelectionChanged = jest.fn();
  await render(<SelectableOptionList multi options={options('Tue', 'Wed')} onSelectionChanged={onSelectionChanged} />);
  expect(await pressed('checkbox', 'Mon', onSelectionChanged)).toEqual(['Tue', 'Wed', 'Mon']);
  expect(await pressed('checkbox', 'Tue', onSelectionChanged)).toEqual(['Wed']);
});

test('the picker opens a drawer of options and closes it after a choice', async () => {
  const onSelect = jest.fn();
  const countries = ['Canada', 'Mexico'].map((label) => ({ label, value: label }));
  await render(
    <Select name="country" label="Country" options={countries} selected={countries[0]} onSelect={onSelect} />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Country, Canada' }));
  expect(await screen.findByText('Select Country')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Mexico'));
  await waitFor(() => expect(onSelect).toHaveBeenCalledWith(countries[1]));
});
