import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Moves the focus to the view, for screen readers and the Tab key. The view needs a `tabIndex`. */
export const focusForScreenReader = (view: ComponentRef<typeof View> | null) =>
  // In the browser, a view's ref is its DOM element.
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
