import { AccessibilityInfo } from 'react-native';

/** For readers: an answer to a press that changes nothing they would notice. */
export const say = (text: string) => AccessibilityInfo.announceForAccessibility(text);
