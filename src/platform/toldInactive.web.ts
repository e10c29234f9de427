import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** For a button that is inactive to readers, but takes presses to say why: what is `disabled` here takes none. */
export const useToldInactive = (isInactive: boolean) => {
  const ref = useRef<View>(null);
  // After each drawing, as that may have taken it away.
  useLayoutEffect(() => {
    // Here a view is its element.
    const button = ref.current as unknown as HTMLElement | null;
    if (isInactive) button?.setAttribute('aria-disabled', 'true');
    else button?.removeAttribute('aria-disabled');
  });
  return { ref };
};
