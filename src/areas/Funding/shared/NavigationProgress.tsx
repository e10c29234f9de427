import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VelorProgressBar } from '../../../design/widgets/loading/VelorProgress';
import { useInert } from '../../../platform/inert';

/** Milliseconds until the progress line shows. Most pages open sooner, without a flicker. */
const PROGRESS_DELAY = 400;

type TrackNavigation = (navigation: Promise<unknown>, options?: { isShownElsewhere?: boolean }) => Promise<unknown>;

const TrackContext = createContext<TrackNavigation>((navigation) => navigation);
const IsNavigatingContext = createContext(false);

/** Shows a progress line at the top of the page while the next page takes long, unless a button shows that it loads. */
export const useTrackNavigation = () => useContext(TrackContext);

/** True from a press until the next page opens. */
export const useIsNavigating = () => useContext(IsNavigatingContext);

/** Wraps a page of a flow, and shows progress while the next page takes long. */
export const NavigationProgress = ({ children }: PropsWithChildren) => {
  const [isSlow, setIsSlow] = useState(false);
  const [running, setRunning] = useState(0);
  const { top } = useSafeAreaInsets();
  const track: TrackNavigation = useCallback(async (navigation, { isShownElsewhere = false } = {}) => {
    const timer = isShownElsewhere ? undefined : setTimeout(() => setIsSlow(true), PROGRESS_DELAY);
    setRunning((count) => count + 1);
    try {
      await navigation;
    } finally {
      clearTimeout(timer);
      setRunning((count) => count - 1);
      if (!isShownElsewhere) setIsSlow(false);
    }
  }, []);
  return (
    <TrackContext value={track}>
      <IsNavigatingContext value={running > 0}>{children}</IsNavigatingContext>
      {isSlow && (
        <View style={[styles.line, { top }]}>
          <VelorProgressBar indeterminate percent={0} height={3} />
        </View>
      )}
    </TrackContext>
  );
};

/** Disables inputs while the next page is being found, as it depends on their answers. */
export const DisabledWhileNavigating = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View {...useInert(useIsNavigating())} style={style}>
    {children}
  </View>
);

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } });
