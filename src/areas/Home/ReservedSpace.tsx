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

interface ReservedSpaceProps {
  /** Identifies the space in the device storage. */
  name: string;
  isTotalShown: boolean;
}

type State =
  /** The total isn't in use yet: content takes the height that it needs. */
  | 'opening'
  /** Shows content. Without any, keeps the height of the last opening for content that fits. */
  | 'steady'
  /** Keeps its height, mostly 0: content that arrives waits for the next return. */
  | 'closed';

/**
 * Space for content above the home's total. The accounts must not move under the finger: content that arrives late
 * stays hidden until the next return to the home, and the height reserved for missing content stays until then.
 */
export const ReservedSpace = ({ name, isTotalShown, children }: PropsWithChildren<ReservedSpaceProps>) => {
  const { value, setValue, didLoad } = usePersistentStorage<number>(`HOME_ROOM_${name}`);
  const stored = value ?? 0;
  const [state, setState] = useState<State>('opening');
  const [height, setHeight] = useState<number>();
  const [reserved, setReserved] = useState<number>();
  // Heights stored from now on are for the next opening.
  if (didLoad && reserved === undefined) setReserved(stored);

  const store = (next: number) => {
    if (next !== stored) void logFailure(setValue(next));
  };
  const measure = (measured: number) => {
    if (measured || height) store(measured);
    // Dismissed content leaves no gap, and nothing takes its place under the finger.
    if (!measured && height) {
      setReserved(0);
      if (state === 'steady') setState('closed');
    }
    // Late content that doesn't fit would push the total down.
    if (state === 'steady' && !height && measured > (reserved ?? 0)) setState('closed');
    setHeight(measured);
  };
  const settle = useEffectEvent(() => {
    const free = height ? 0 : (reserved ?? 0);
    setReserved(free);
    setState(height || free ? 'steady' : 'closed');
    if (!height && isTopContentLoaded()) store(0);
  });
  // In browsers the height is unknown while another page covers the home.
  const canSettle = state === 'opening' && isTotalShown && height !== undefined;
  useEffect(() => {
    if (!canSettle) return undefined;
    const timer = setTimeout(() => settle(), GRACE_TIME);
    return () => clearTimeout(timer);
  }, [canSettle]);
  useRefreshOnReturn(() => {
    if (state === 'opening') return;
    store(height ?? 0);
    setReserved(0);
    setState(height ? 'steady' : 'closed');
  });

  const isClosed = state === 'closed';
  const minHeight = state === 'opening' && height ? 0 : reserved;
  return (
    <View {...useInert(isClosed)} style={isClosed ? [styles.closed, { height: reserved }] : { minHeight }}>
      <View onLayout={onVisibleLayout((layout) => measure(layout.height))}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({ closed: { overflow: 'hidden', opacity: 0 } });
