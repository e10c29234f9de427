import type { ComponentRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Moves the screen reader's focus to the view. */
export const focusForScreenReader = (view: ComponentRef<typeof View> | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
