import { deleteItemAsync, getItemAsync, type SecureStoreOptions, setItemAsync } from 'expo-secure-store';

/** Has its own key. System updates of some Android phones break existing keys for good, but new ones work. */
const withSpareKey = (options: SecureStoreOptions) => ({
  ...options,
  keychainService: `${options.keychainService ?? 'app'}-spare`,
});

/** Rejects while the only entry belongs to a broken key. */
export const readEntry = async (key: string, options: SecureStoreOptions) =>
  (await getItemAsync(key, options)) ?? getItemAsync(key, withSpareKey(options));

export const writeEntry = async (key: string, value: string, options: SecureStoreOptions) => {
  try {
    await setItemAsync(key, value, options);
  } catch (error) {
    // Android's message after a closed biometric prompt: don't show another one.
    if (String(error).includes('Could not authenticate')) throw error;
    // If the next line fails, too, no older value may return.
    await removeEntry(key, options);
    await setItemAsync(key, value, withSpareKey(options));
  }
};

export const removeEntry = async (key: string, options: SecureStoreOptions) => {
  await Promise.all([deleteItemAsync(key, withSpareKey(options)), deleteItemAsync(key, options)]);
};
