import { requestPushPermission } from './pushPermission';

/** Browsers have no such page: asks for the notification permission instead. */
export const openDeviceSettings = async () => {
  await requestPushPermission();
};
