import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts on the device: nothing secret belongs here. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
