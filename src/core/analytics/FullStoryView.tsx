import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTrackEvent } from './facade';

interface FullStoryViewProps extends ViewProps {
  name?: string;
  /** Records only the outline, not the content. */
  mask?: boolean;
  /** Leaves the view out of the recording. */
  exclude?: boolean;
  /** Logs once that the view was rendered. */
  trackRendered?: boolean;
  fillParent?: boolean;
}

/** Marks part of a screen for the session-replay recorder. */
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

  // Read by the recorder; missing from React Native's types.
  const marks = { fsTagName: name, fsClass: mask ? 'fs-mask' : exclude ? 'fs-exclude' : 'fs-unmask' };
  return <View {...marks} {...props} style={[style, fillParent && styles.fillParent]} />;
};

const styles = StyleSheet.create({ fillParent: { flex: 1 } });
