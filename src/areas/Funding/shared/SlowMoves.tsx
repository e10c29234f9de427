import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VelorProgressBar } from '../../../design/widgets/loading/VelorProgress';

/** Most pages are found sooner: they come without a flicker before them. */
const SHOWN_AFTER = 400;

type Watch = (move: Promise<unknown>) => Promise<unknown>;

const WatchContext = createContext<Watch>((move) => move);

/** For moves that no button shows as loading. */
export const useWatchMove = () => useContext(WatchContext);

/** A line over a page whose press was heard, while it is still open where that leads. */
export const SlowMoves = ({ children }: PropsWithChildren) => {
  const [isSlow, setIsSlow] = useState(false);
  const { top } = useSafeAreaInsets();
  const watch: Watch = useCallback(async (move) => {
    const timer = setTimeout(() => setIsSlow(true), SHOWN_AFTER);
    await move;
    clearTimeout(timer);
    setIsSlow(false);
  }, []);
  return (
    <WatchContext value={watch}>
      {children}
      {isSlow && (
        <View style={[styles.line, { top }]}>
          <VelorProgressBar indeterminate percent={0} height={3} />
        </View>
      )}
    </WatchContext>
  );
};

const styles = StyleSheet.create({ line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } });
