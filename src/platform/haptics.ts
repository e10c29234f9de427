import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics';
import { Vibration } from 'react-native';

const { Light, Medium, Heavy } = ImpactFeedbackStyle;
const { Success, Warning, Error } = NotificationFeedbackType;

// Ignores failures: some devices and all browsers have no haptics.
const ignoringErrors = (feedback: () => Promise<void>) => () => void feedback().catch(() => {});

const impact = (style: ImpactFeedbackStyle) => ignoringErrors(() => impactAsync(style));
const notify = (type: NotificationFeedbackType) => ignoringErrors(() => notificationAsync(type));
const tick = ignoringErrors(selectionAsync);

const twice = (feedback: () => void) => () => {
  feedback();
  setTimeout(feedback, 50);
};

export const Haptics = {
  buttonPress: twice(tick),
  inputError: twice(impact(Heavy)),
  tapLight: impact(Light),
  tapMedium: impact(Medium),
  tapHeavy: impact(Heavy),
  doubleTapLight: notify(Success),
  doubleTapMedium: notify(Warning),
  doubleTapHeavy: notify(Error),
  vibrateLight: tick,
  vibrate: (...pattern: Parameters<typeof Vibration.vibrate>) => Vibration.vibrate(...pattern),
};
