import { randomId } from './randomId';
import { storage } from './storage';

const KEY = 'device-id';

export const getDeviceId = async () => {
  const kept = await storage.getItem(KEY);
  if (kept) return kept;
  const id = randomId();
  await storage.setItem(KEY, id);
  return id;
};
