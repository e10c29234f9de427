import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VelorProgressBar } from '../../../design/widgets/loading/VelorProgress';
import { useOutOfReach } from '../../../platform/outOfReach';

/** Most pages are found sooner: they come without a flicker before them. */
const SHOWN_AFTER = 400;

type Watch = (move: Promise<unknown>, options?: { isShownElsewhere?: boolean }) => Promise<unknown>;

const WatchContext = createContext<Watch>((move) => move);
const MovingContext = createContext(false);

/** A move that no button shows as loading gets a line over the page. */
export const useWatchMove = () => useContext(WatchContext);

/** Whether a press has been heard whose page is not open yet. */
export const useIsMoving = () => useContext(MovingContext);

/** What a page of a flow lies in. */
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

/** Answers that rest from the press on that leads on: the next page was found for them as they are. */
export const RestsWhileMoving = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View {...useOutOfReach(useIsMoving())} style={style}>
    {children}
  </View>
);

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } });
