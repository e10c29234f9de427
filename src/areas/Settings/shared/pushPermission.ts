import { generalLogger } from '../../../core/reporting/loggers';
import { jsonStorage } from '../../../core/storage/jsonStorage';
import { showAlert } from '../../../platform/alert';
import { openDeviceSettings } from '../../../platform/deviceSettings';
import { os } from '../../../platform/os';
import { createPushChannel, readPushPermission, requestPushPermission } from '../../../platform/pushPermission';

/** Stored as true once the user has declined notifications when asked. */
export const USER_DECLINED_PUSH_NOTIFICATIONS_KEY = 'user-declined-push-notifications';

const toSettings = (text: string) => ({ text, onPress: () => void openDeviceSettings() });

const askForPermission = async () => {
  if (os === 'android') await createPushChannel('default');
  const { isGranted, canAskAgain } = await readPushPermission();
  if (isGranted) return;
  if (!canAskAgain) {
    showAlert('Push Notifications', 'You will need to go to settings in order to enable push notifications.', [
      toSettings('Enable in settings'),
      { text: 'Cancel', style: 'cancel' },
    ]);
  } else if (!(await requestPushPermission())) {
    showAlert('Push notifications denied', 'It looks like you denied permission to send push notifications.', [
      toSettings('Enable in settings'),
      { text: 'Ok' },
    ]);
  }
};

/** The system's notification permission. Only the user can revoke it, in the system's settings. */
export const pushPermission = {
  /** Never throws. Doesn't wait for the user to close its alerts. */
  enable: async () => {
    try {
      await askForPermission();
    } catch (error) {
      generalLogger.error('Error enabling push notifications: ', error);
    }
  },
  disable: () =>
    showAlert('Push Notifications', 'You will need to go to settings in order to disable push notifications.', [
      toSettings('Disable in settings'),
      { text: 'Cancel', style: 'cancel' },
    ]),
  areEnabled: async () => (await readPushPermission()).isGranted,
};

/** Whether to ask a new user for notifications. */
export const shouldNavigateToPushNotifications = async () => {
  const hasDeclined = await jsonStorage.get(USER_DECLINED_PUSH_NOTIFICATIONS_KEY);
  return !(await pushPermission.areEnabled()) && hasDeclined !== true;
};
