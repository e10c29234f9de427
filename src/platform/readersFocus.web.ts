import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Readers and the Tab key go on from there. The view needs a `tabIndex`. */
export const focusForReaders = (view: ComponentRef<typeof View> | null) =>
  // Here a view is its element.
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
