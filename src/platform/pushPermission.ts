import {
  AndroidImportance,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

/** Whether the app may show notifications, and whether the system would still ask for permission. */
export const readPushPermission = async () => {
  const { granted, canAskAgain } = await getPermissionsAsync();
  return { isGranted: granted, canAskAgain };
};

/** Asks for permission. Resolves to whether it was granted. */
export const requestPushPermission = async () => (await requestPermissionsAsync()).granted;

/** Android groups notifications into channels, each with its own importance. */
export const createPushChannel = async (name: string) => {
  await setNotificationChannelAsync(name, { name, importance: AndroidImportance.MAX });
};
