import { showAlert } from './alert';
import { storage } from './storage';

// Imitates the system's permission prompt in the browser, and remembers the answer.

const KEY = 'push-permission';

export const readPushPermission = async () => {
  const answer = await storage.getItem(KEY);
  return { isGranted: answer === 'granted', canAskAgain: answer === null };
};

export const requestPushPermission = () =>
  new Promise<boolean>((resolve, reject) => {
    const answer = (isGranted: boolean) => () => {
      storage.setItem(KEY, isGranted ? 'granted' : 'denied').then(() => resolve(isGranted), reject);
    };
    showAlert(
      '“Velor” Would Like to Send You Notifications',
      'Notifications may include alerts, sounds and icon badges.',
      [
        { text: 'Don’t Allow', style: 'cancel', onPress: answer(false) },
        { text: 'Allow', onPress: answer(true) },
      ],
    );
  });

export const createPushChannel = async () => {};
