import { Alert } from 'react-native';

import type { AlertButton } from './alertQueue';

let isHeld = false;
let waiting: (() => void)[] = [];
/** Rises when all that was asked before is forgotten. */
let age = 0;

const whenFree = (ask: () => void) => {
  if (isHeld) waiting.push(ask);
  else ask();
};

/**
 * While the app is locked it waits for the unlock. What the system shows already can't be taken away: its buttons do
 * nothing then, and the question is put again afterwards.
 */
export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) => {
  const asked = age;
  const ask = () => {
    const guarded = buttons.map((button) => ({
      ...button,
      onPress: () => {
        if (asked !== age) return;
        if (isHeld) whenFree(ask);
        else button.onPress?.();
      },
    }));
    Alert.alert(title, message, guarded);
  };
  whenFree(ask);
};

/** For what the lock itself says to whoever stands before it. */
export const showAlertOfLock = (title: string, message: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);

export const holdAlerts = (next: boolean) => {
  isHeld = next;
  if (isHeld) return;
  const ready = waiting;
  waiting = [];
  for (const ask of ready) ask();
};

/** What a former investor was asked or told is nobody's business any more. */
export const forgetAlerts = () => {
  age += 1;
  waiting = [];
};
