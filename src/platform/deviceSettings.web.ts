import { requestPushPermission } from './pushPermission';

/** A browser has no such page. What could be changed there for this app is asked for instead. */
export const openDeviceSettings = async () => {
  await requestPushPermission();
};
