import { alertQueue, type AlertButton } from './alertQueue';

const show = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }], isOfLock = false) => {
  if (alertQueue.hasHost()) {
    alertQueue.add({ title, message, buttons, isOfLock });
    return;
  }
  window.alert([title, message].filter(Boolean).join('\n\n'));
  if (buttons.length === 1) buttons[0]?.onPress?.();
};

/** While the app is locked it waits for the unlock. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) => show(title, message, buttons);

/** For what the lock itself says to whoever stands before it. */
export const showAlertOfLock = (title: string, message: string, buttons?: AlertButton[]) =>
  show(title, message, buttons, true);

export const holdAlerts = alertQueue.hold;

/** What a former investor was asked or told is nobody's business any more. */
export const forgetAlerts = alertQueue.clear;
