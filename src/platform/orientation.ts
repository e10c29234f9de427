import { DeviceType, deviceType } from 'expo-device';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Phones stay upright, tablets may turn. */
export const keepPhonesUpright = () => {
  if (deviceType === DeviceType.PHONE) void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};
