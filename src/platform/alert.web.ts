import { alertQueue, type AlertButton } from './alertQueue';

export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) => {
  if (alertQueue.hasHost()) {
    alertQueue.add({ title, message, buttons });
    return;
  }
  window.alert([title, message].filter(Boolean).join('\n\n'));
  if (buttons.length === 1) buttons[0]?.onPress?.();
};
