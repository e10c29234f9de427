import { storage } from '../../platform/storage';

/** JSON values in device storage. They are not removed at a log-out. */
export const jsonStorage = {
  get: async <Value>(key: string): Promise<Value | null> => {
    const text = await storage.getItem(key);
    return text === null ? null : (JSON.parse(text) as Value);
  },
  set: async <Value>(key: string, value: Value) => {
    await storage.setItem(key, JSON.stringify(value));
    return value;
  },
  /** Doesn't wait for the removal. */
  clear: async (key: string) => {
    void storage.removeItem(key).catch(() => {});
  },
};
