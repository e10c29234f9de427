import { screen, userEvent } from '@testing-library/react-native';

import { renderInFlow } from '../shared/testing';
import { ChooseFrequencyScreen } from './ChooseFrequencyScreen';

test('a chosen schedule that is not saved yet survives the lock', async () => {
  const { lock, funding } = await renderInFlow(<ChooseFrequencyScreen />, { amount: 100 });
  await userEvent.press(screen.getByText('Monthly'));
  await lock(true);
  await lock(false);
  await userEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(funding().recurring).toMatchObject({ style: 'days', days: [1] });
});
