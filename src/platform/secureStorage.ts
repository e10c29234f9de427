import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Texts that only this app on this device can read. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => setItemAsync(key, value),
  removeItem: (key: string): Promise<void> => deleteItemAsync(key),
};
