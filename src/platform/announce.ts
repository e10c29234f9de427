import { AccessibilityInfo } from 'react-native';

/** Announces a result to screen readers when nothing else would make it noticeable. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
