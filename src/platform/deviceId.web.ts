import { randomId } from '../utils/randomId';
import { storage } from './storage';

const KEY = 'device-id';

export const getDeviceId = async () => {
  const stored = await storage.getItem(KEY);
  if (stored) return stored;
  const id = randomId();
  await storage.setItem(KEY, id);
  return id;
};
