import { useTriggerDeviceNotificationUpdateDrawer } from './useTriggerDeviceNotificationUpdateDrawer';

/** On the home, which is the first page that people see. */
export const DeviceNotifications = () => {
  useTriggerDeviceNotificationUpdateDrawer();
  return null;
};
