import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { navigateFromPage } from '../engine/moves';
import { NavigationProgress } from '../shared/NavigationProgress';
import { renderInFlow } from '../shared/testing';
import { PreferenceForkScreen } from './PreferenceForkScreen';

jest.mock('../engine/moves', () => ({ navigateFromPage: jest.fn() }));

test('a choice clears the allocation, and shows progress while the next page loads', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  jest.mocked(navigateFromPage).mockReturnValue(() => promise);
  const { funding } = await renderInFlow(
    <NavigationProgress>
      <PreferenceForkScreen />
    </NavigationProgress>,
    { amount: 50, destinations: [{ destination: 'corestone', amount: 50, percent: 1 }] },
  );
  await userEvent.press(screen.getByText('Choose my own investments'));
  expect(funding()).toMatchObject({ investingPreference: 'diy_preference', amount: 0, destinations: [] });
  expect(await screen.findByRole('progressbar')).toBeOnTheScreen();
  resolve();
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
});
