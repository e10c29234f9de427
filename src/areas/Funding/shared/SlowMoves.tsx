import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VelorProgressBar } from '../../../design/widgets/loading/VelorProgress';
import { useInert } from '../../../platform/inert';

/** Milliseconds until the progress line shows. Most pages open sooner, without a flicker. */
const SHOWN_AFTER = 400;

type Watch = (move: Promise<unknown>, options?: { isShownElsewhere?: boolean }) => Promise<unknown>;

const WatchContext = createContext<Watch>((move) => move);
const MovingContext = createContext(false);

/** Shows a progress line at the top of the page during a slow move, unless a button shows that it loads. */
export const useWatchMove = () => useContext(WatchContext);

/** True from a press until the next page opens. */
export const useIsMoving = () => useContext(MovingContext);

/** Wraps a page of a flow, and shows when the next one takes long. */
export const SlowMoves = ({ children }: PropsWithChildren) => {
  const [isSlow, setIsSlow] = useState(false);
  const [moves, setMoves] = useState(0);
  const { top } = useSafeAreaInsets();
  const watch: Watch = useCallback(async (move, { isShownElsewhere = false } = {}) => {
    const timer = isShownElsewhere ? undefined : setTimeout(() => setIsSlow(true), SHOWN_AFTER);
    setMoves((count) => count + 1);
    try {
      await move;
    } finally {
      clearTimeout(timer);
      setMoves((count) => count - 1);
      if (!isShownElsewhere) setIsSlow(false);
    }
  }, []);
  return (
    <WatchContext value={watch}>
      <MovingContext value={moves > 0}>{children}</MovingContext>
      {isSlow && (
        <View style={[styles.line, { top }]}>
          <VelorProgressBar indeterminate percent={0} height={3} />
        </View>
      )}
    </WatchContext>
  );
};

/** Disables inputs while the next page is being found, as it depends on their answers. */
export const DisabledWhileNavigating = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View {...useInert(useIsMoving())} style={style}>
    {children}
  </View>
);

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } });
