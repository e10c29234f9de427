import { enableAppSwitcherProtectionAsync } from 'expo-screen-capture';

import { startServices } from './services';

jest.mock('expo-screen-capture', () => ({ enableAppSwitcherProtectionAsync: jest.fn(async () => {}) }));

test('an iPhone hides the balances in the app switcher from the start, without waiting for the cover', () => {
  startServices();
  expect(enableAppSwitcherProtectionAsync).toHaveBeenCalled();
});
