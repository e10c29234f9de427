import type { ComponentRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Readers go on from there. */
export const focusForReaders = (view: ComponentRef<typeof View> | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
