import { DeviceType, deviceType } from 'expo-device';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Locks phones to portrait; tablets can rotate. */
export const lockPortrait = () => {
  if (deviceType === DeviceType.PHONE) void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};
