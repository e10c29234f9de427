import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { onVisibleLayout } from '../../core/hooks/useOnLayoutMeasurements';
import { usePersistentStorage } from '../../core/storage/usePersistentStorage';
import { logFailure } from '../../core/store/logFailure';
import { useRefreshOnReturn } from '../../navigation/useRefreshOnReturn';
import { useInert } from '../../platform/inert';
import { isTopContentLoaded } from './topContent';

/** Milliseconds after the total appears during which new content may still push it down. */
const GRACE_TIME = 1000;

interface SteadyRoomProps {
  /** Identifies the room in the device storage. */
  name: string;
  isTotalShown: boolean;
}

/**
 * Room for content above the home's total. Content that arrives late stays hidden until the next return to the home:
 * otherwise it would push the accounts down under the finger. The next opening keeps the room that was needed last.
 */
export const SteadyRoom = ({ name, isTotalShown, children }: PropsWithChildren<SteadyRoomProps>) => {
  const { value, setValue } = usePersistentStorage<number>(`HOME_ROOM_${name}`);
  const kept = value ?? 0;
  const [height, setHeight] = useState<number>();
  const [isSteady, setIsSteady] = useState(false);
  const [isClosed, setIsClosed] = useState(false);

  const keep = (room: number) => {
    if (room !== kept) void logFailure(setValue(room));
  };
  const measure = (measured: number) => {
    // Content that was dismissed leaves no room, and nothing takes its place under the finger.
    if (measured || height) keep(measured);
    if (!measured && height && isSteady) setIsClosed(true);
    setHeight(measured);
  };
  const settle = useEffectEvent(() => {
    setIsSteady(true);
    if (height !== 0) return;
    const isEmpty = isTopContentLoaded();
    if (isEmpty) keep(0);
    setIsClosed(isEmpty || !kept);
  });
  useEffect(() => {
    if (!isTotalShown) return undefined;
    const timer = setTimeout(() => settle(), GRACE_TIME);
    return () => clearTimeout(timer);
  }, [isTotalShown]);
  useRefreshOnReturn(() => {
    if (!isSteady || height === undefined) return;
    keep(height);
    setIsClosed(!height);
  });

  return (
    <View {...useInert(isClosed)} style={isClosed ? styles.closed : { minHeight: height ? 0 : kept }}>
      <View onLayout={onVisibleLayout((layout) => measure(layout.height))}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({ closed: { height: 0, overflow: 'hidden' } });
