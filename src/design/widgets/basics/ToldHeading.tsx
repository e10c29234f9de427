import { type ComponentRef, type PropsWithChildren, type Ref, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { focusForReaders } from '../../../platform/readersFocus';
import { withoutFocusRing } from '../inputs/fieldColors';

type Heading = ComponentRef<typeof View>;

/** Around the text of a heading that can get the focus. The text itself has no role. */
export const ToldHeading = ({ ref, children }: PropsWithChildren<{ ref?: Ref<Heading> }>) => (
  <View ref={ref} accessible role="heading" tabIndex={-1} style={styles.heading}>
    {children}
  </View>
);

/**
 * For a part of a page that gives way to another: readers and the Tab key go on from the new one's heading, which gets
 * the answer.
 */
export const useToldHeading = (shown: unknown) => {
  const heading = useRef<Heading>(null);
  // The page as it opens is told by its title.
  const told = useRef(shown);
  useEffect(() => {
    if (told.current === shown) return;
    told.current = shown;
    focusForReaders(heading.current);
  }, [shown]);
  return heading;
};

const styles = StyleSheet.create({ heading: { flexShrink: 1, ...withoutFocusRing } });
