import { alertQueue, type AlertButton } from './alertQueue';

const show = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }], isLockAlert = false) => {
  if (alertQueue.hasHost()) {
    alertQueue.add({ title, message, buttons, isLockAlert });
    return;
  }
  window.alert([title, message].filter(Boolean).join('\n\n'));
  if (buttons.length === 1) buttons[0]?.onPress?.();
};

/** Shows an alert, after the unlock if the app is locked. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) => show(title, message, buttons);

/** Alert of the lock screen itself, shown while the app is locked. */
export const showLockAlert = (title: string, message: string, buttons?: AlertButton[]) =>
  show(title, message, buttons, true);

export const pauseAlerts = alertQueue.hold;

/** Drops all alerts at a log-out: they belong to the previous investor. */
export const clearAlerts = alertQueue.clear;
