const stored = new Map<string, string>();

export const survivesUninstall = jest.fn(() => false);

/** In-memory storage, separate for each test file. */
export const secureStorage = {
  getItem: jest.fn(async (key: string) => stored.get(key) ?? null),
  setItem: jest.fn(async (key: string, value: string) => void stored.set(key, value)),
  removeItem: jest.fn(async (key: string) => void stored.delete(key)),
};
