import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTrackEvent } from './facade';

interface FullStoryViewProps extends ViewProps {
  name?: string;
  /** What it holds is not recorded, only its outline. */
  mask?: boolean;
  /** It is left out of the recording. */
  exclude?: boolean;
  /** Tells once that it was drawn. */
  trackRendered?: boolean;
  fillParent?: boolean;
}

/** Marks a part of a screen for the replay recorder. */
export const FullStoryView = ({
  name,
  mask,
  exclude,
  trackRendered,
  fillParent,
  style,
  ...props
}: FullStoryViewProps) => {
  const track = useTrackEvent();
  const wasSent = useRef(false);
  useEffect(() => {
    if (!trackRendered || wasSent.current) return;
    wasSent.current = true;
    void track(`${name}-rendered`);
  }, [trackRendered, name, track]);

  // The recorder reads these two; the toolkit's types don't know them.
  const marks = { fsTagName: name, fsClass: mask ? 'fs-mask' : exclude ? 'fs-exclude' : 'fs-unmask' };
  return <View {...marks} {...props} style={[style, fillParent && styles.fillParent]} />;
};

const styles = StyleSheet.create({ fillParent: { flex: 1 } });
