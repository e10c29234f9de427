import { Alert, AppState, Platform } from 'react-native';

import type { AlertButton } from './alertQueue';

let isHeld = false;
/** What is still to be shown; on Android also the first, until it is answered. */
let waiting: (() => void)[] = [];
/** Rises when all that was asked before is forgotten. */
let age = 0;

/** Android shows one alert at a time: the next takes its place, and no button of the first is ever pressed. */
const isOneAtATime = () => Platform.OS === 'android';

const showWaiting = () => {
  if (isHeld) return;
  if (isOneAtATime()) {
    waiting[0]?.();
    return;
  }
  const ready = waiting;
  waiting = [];
  for (const ask of ready) ask();
};

const whenFree = (ask: () => void) => {
  waiting.push(ask);
  if (!isOneAtATime() || waiting.length === 1) showWaiting();
};

// What Android gets while the app is behind others it never shows.
AppState.addEventListener('change', (next) => {
  if (next === 'active' && isOneAtATime()) showWaiting();
});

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
        if (isOneAtATime()) {
          if (isHeld || waiting[0] !== ask) return;
          waiting = waiting.slice(1);
          showWaiting();
        } else if (isHeld) {
          whenFree(ask);
          return;
        }
        button.onPress?.();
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
  showWaiting();
};

/** What a former investor was asked or told is nobody's business any more. */
export const forgetAlerts = () => {
  age += 1;
  waiting = [];
};
