import AsyncStorage from '@react-native-async-storage/async-storage';

export const jsonStorage = {
  get: async (key: string): Promise<unknown> => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null'),
  set: async <Value>(key: string, value: Value) => {
    await AsyncStorage.setItem(key, JSON.stringify(value));
    return value;
  },
  clear: (key: string) => AsyncStorage.removeItem(key),
};
