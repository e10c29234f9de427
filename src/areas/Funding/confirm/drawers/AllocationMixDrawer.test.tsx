import { screen, userEvent } from '@testing-library/react-native';

import { renderInFlow } from '../../shared/testing';
import { AllocationMixDrawer } from './AllocationMixDrawer';

test('the drawer shows the total of a deposit by asset type', async () => {
  const closeDrawer = jest.fn();
  await renderInFlow(<AllocationMixDrawer show closeDrawer={closeDrawer} />, {
    amount: 1000,
    destinations: [
      { destination: 'corestone', amount: 300, percent: 0.3 },
      { destination: 'velor-passive', amount: 450, percent: 0.45 },
      { destination: 'coinvault', amount: 250, percent: 0.25 },
    ],
  });
  expect(await screen.findByText('$750.00')).toBeOnTheScreen();
  const texts = screen.getAllByText(/^(Stocks|Crypto|Total|.*%|\$.*)$/).map(({ props }) => props.children);
  expect(texts).toEqual(['Stocks', '$750.00', '75%', 'Crypto', '$250.00', '25%', 'Total', '$1,000.00', '100%']);
  await userEvent.press(screen.getByText('Close'));
  expect(closeDrawer).toHaveBeenCalled();
});
