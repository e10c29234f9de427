import { screen, userEvent } from '@testing-library/react-native';

import { render } from '../../testing/render';
import { Disclosures } from './Disclosures';

test('the link opens the given disclosures, or else those of the user', async () => {
  const { rerender } = await render(<Disclosures />);
  await userEvent.setup().press(screen.getByRole('button', { name: 'Disclosures' }));
  expect(await screen.findByText('Loading...')).toBeOnTheScreen();
  await rerender(<Disclosures overrideDisclosure="Rates can change." />);
  expect(screen.getByText('Rates can change.')).toBeOnTheScreen();
});
