/** Encrypted storage of older releases. Its errors may have a numeric `code`. */
interface OlderEncryptedStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}

/** No build has older data to migrate yet. */
export const olderEncryptedStorage: OlderEncryptedStorage = {
  getItem: async () => null,
  setItem: async () => {},
  removeItem: async () => {},
};
