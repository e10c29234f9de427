import {
  AndroidImportance,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

/** Whether the system lets the app show notifications, and whether it would still ask. */
export const readPushPermission = async () => {
  const { granted, canAskAgain } = await getPermissionsAsync();
  return { isGranted: granted, canAskAgain };
};

/** Lets the system ask, and tells whether the answer was yes. */
export const requestPushPermission = async () => (await requestPermissionsAsync()).granted;

/** Android shows notifications in channels only, each with an importance of its own. */
export const createPushChannel = async (name: string) => {
  await setNotificationChannelAsync(name, { name, importance: AndroidImportance.MAX });
};
