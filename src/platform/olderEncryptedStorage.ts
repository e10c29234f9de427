/** The encrypted store of releases before the secure one. Its errors may carry a numeric `code`. */
interface OlderEncryptedStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}

/** No build has an older store to take over yet. */
export const olderEncryptedStorage: OlderEncryptedStorage = {
  getItem: async () => null,
  setItem: async () => {},
  removeItem: async () => {},
};
