import { type ComponentRef, type PropsWithChildren, type Ref, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { focusForScreenReader } from '../../../platform/screenReaderFocus';
import { withoutFocusRing } from '../inputs/fieldColors';

type Heading = ComponentRef<typeof View>;

/** Container that makes a heading's text focusable. The text itself needs no role. */
export const FocusableHeading = ({ ref, children }: PropsWithChildren<{ ref?: Ref<Heading> }>) => (
  <View ref={ref} accessible role="heading" tabIndex={-1} style={styles.heading}>
    {children}
  </View>
);

/**
 * For a part of a page that is replaced by another: moves the focus of screen readers and the Tab key to the new part's
 * heading. Attach the returned ref to it.
 */
export const useHeadingFocus = (shown: unknown) => {
  const heading = useRef<Heading>(null);
  // The page title is announced when the page opens, so skip the first part.
  const lastShown = useRef(shown);
  useEffect(() => {
    if (lastShown.current === shown) return;
    lastShown.current = shown;
    focusForScreenReader(heading.current);
  }, [shown]);
  return heading;
};

const styles = StyleSheet.create({ heading: { flexShrink: 1, ...withoutFocusRing } });
