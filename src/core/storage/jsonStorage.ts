import { storage } from '../../platform/storage';

/** JSON values on the device. Keys live until their owner clears them. */
export const jsonStorage = {
  get: async <Value>(key: string): Promise<Value | null> => {
    const text = await storage.getItem(key);
    return text === null ? null : (JSON.parse(text) as Value);
  },
  set: async <Value>(key: string, value: Value) => {
    await storage.setItem(key, JSON.stringify(value));
    return value;
  },
  /** Does not wait for the removal. */
  clear: async (key: string) => {
    void storage.removeItem(key).catch(() => {});
  },
};
