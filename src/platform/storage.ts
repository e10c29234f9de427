import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain text storage on the device. Not for secrets. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
