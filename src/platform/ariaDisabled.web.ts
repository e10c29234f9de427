import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * For a button that is announced as disabled, but can be pressed to explain why. `disabled` would block presses here.
 */
export const useAriaDisabled = (isInactive: boolean) => {
  const ref = useRef<View>(null);
  // After every render, because React may have removed the attribute.
  useLayoutEffect(() => {
    // In the browser, a view's ref is its DOM element.
    const button = ref.current as unknown as HTMLElement | null;
    if (isInactive) button?.setAttribute('aria-disabled', 'true');
    else button?.removeAttribute('aria-disabled');
  });
  return { ref };
};
