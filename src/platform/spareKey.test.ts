import type { SecureStoreOptions } from 'expo-secure-store';

import { distrustBiometrics, promptForBiometrics, trustBiometrics } from './biometrics';
import { secureStorage } from './secureStorage';

const mockEntries = new Map<string, string>();
const mockBrokenKeys = new Set<string>();
const mockPrompt = jest.fn();
const mockPlaceOf = (key: string, { keychainService = 'first' }: SecureStoreOptions) => `${keychainService} ${key}`;
const mockUseKey = ({ keychainService = 'first', requireAuthentication }: SecureStoreOptions, failure: string) => {
  if (mockBrokenKeys.has(keychainService)) throw new Error(`${failure}. Caused by: Invalid key blob`);
  if (requireAuthentication) mockPrompt();
};
// Like Android, needs the key only for entries that exist, and not for deleting them.
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string, options: SecureStoreOptions) => {
    const value = mockEntries.get(mockPlaceOf(key, options));
    if (value !== undefined) mockUseKey(options, 'Could not decrypt the value');
    return value ?? null;
  },
  setItemAsync: async (key: string, value: string, options: SecureStoreOptions) => {
    mockUseKey(options, 'Could not encrypt the value');
    mockEntries.set(mockPlaceOf(key, options), value);
  },
  deleteItemAsync: async (key: string, options: SecureStoreOptions) =>
    void mockEntries.delete(mockPlaceOf(key, options)),
}));

beforeEach(() => {
  mockEntries.clear();
  mockBrokenKeys.clear();
  mockPrompt.mockReset();
});

test('after a system update that broke the key of the entries, new ones are kept', async () => {
  await secureStorage.setItem('token', 'old');
  mockBrokenKeys.add('first');
  await expect(secureStorage.getItem('token')).rejects.toThrow('Invalid key blob');
  await secureStorage.setItem('token', 'new');
  expect(await secureStorage.getItem('token')).toBe('new');
  // The failure was only temporary: the old value must not return.
  mockBrokenKeys.clear();
  expect(await secureStorage.getItem('token')).toBe('new');
  await secureStorage.setItem('token', 'newest');
  expect(await secureStorage.getItem('token')).toBe('newest');
  for (const name of ['first', 'app-spare']) mockBrokenKeys.add(name);
  await expect(secureStorage.setItem('token', 'lost')).rejects.toThrow('Invalid key blob');
  mockBrokenKeys.clear();
  expect(await secureStorage.getItem('token')).toBeNull();
});

test('a log-out removes the entries of both keys', async () => {
  mockBrokenKeys.add('first');
  await secureStorage.setItem('token', 'old');
  mockBrokenKeys.clear();
  await secureStorage.setItem('token', 'new');
  expect(mockEntries.size).toBe(2);
  await secureStorage.removeItem('token');
  expect(mockEntries.size).toBe(0);
});

test('after a system update that broke their key, biometrics can be confirmed again', async () => {
  await trustBiometrics('Unlock');
  mockBrokenKeys.add('biometrics');
  expect(await promptForBiometrics('Unlock')).toBe(false);
  await trustBiometrics('Unlock');
  expect(await promptForBiometrics('Unlock')).toBe(true);
  await distrustBiometrics();
  expect(mockEntries.size).toBe(0);
});

test('a closed biometric prompt is not shown a second time', async () => {
  mockPrompt.mockImplementation(() => {
    throw new Error('Could not authenticate the user: User canceled the authentication');
  });
  await expect(trustBiometrics('Unlock')).rejects.toThrow('canceled');
  expect(mockPrompt).toHaveBeenCalledTimes(1);
});
