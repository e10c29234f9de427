import { useCallback, useEffect, useRef } from 'react';
import { Platform, type ScrollViewInstance } from 'react-native';

interface ScaleScrollOptions {
  firstOffset: number;
  /** Called only when the user scrolls. */
  onMove: (offset: number) => void;
  /** Receives the offset where the scale stopped and returns where it should rest. */
  onStop: (offset: number) => number;
}

const SNAP_DELAY = 100;
/** Largest movement of the mouse that still counts as a click. */
const CLICK_TOLERANCE = 4;

/** Follows a scroll view that a finger, a mouse or a wheel moves, and brings it to its place when it rests. */
export const useScaleScroll = ({ firstOffset, onMove, onStop }: ScaleScrollOptions) => {
  const scroll = useRef<ScrollViewInstance>(null);
  const state = useRef({ isDragging: false, isByUser: false, wasDragged: false, offset: firstOffset });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ onMove, onStop });
  useEffect(() => {
    latest.current = { onMove, onStop };
  });

  /** Scrolls to a position. Movement by the user no longer counts. */
  const moveTo = useCallback((x: number) => {
    state.current.isByUser = false;
    scroll.current?.scrollTo({ x, animated: true });
  }, []);

  const snap = () => {
    const { isDragging, isByUser, offset } = state.current;
    if (isDragging || !isByUser) return;
    state.current.isByUser = false;
    const target = latest.current.onStop(offset);
    if (target !== offset) moveTo(target);
  };
  // Phones send no end event for some movements, browsers for none.
  const snapSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(snap, SNAP_DELAY);
  };
  const startDrag = () => {
    state.current.isDragging = true;
    state.current.isByUser = true;
  };
  const endDrag = () => {
    state.current.isDragging = false;
    snapSoon();
  };
  const move = (offset: number) => {
    state.current.offset = offset;
    if (!state.current.isByUser) return;
    latest.current.onMove(offset);
    snapSoon();
  };

  useEffect(() => {
    if (firstOffset) scroll.current?.scrollTo({ x: firstOffset, animated: false });
    return () => clearTimeout(timer.current);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // The browser moves a scroll view by touch and wheel, but not with the mouse.
  useEffect(() => {
    if (Platform.OS !== 'web') return undefined;
    const node = scroll.current?.getScrollableNode() as unknown as HTMLElement;
    let from: { x: number; offset: number } | undefined;
    const press = ({ clientX }: MouseEvent) => {
      from = { x: clientX, offset: node.scrollLeft };
      state.current.wasDragged = false;
      node.style.scrollSnapType = 'none';
      startDrag();
    };
    const drag = ({ clientX }: MouseEvent) => {
      if (!from) return;
      node.scrollLeft = from.offset + from.x - clientX;
      if (Math.abs(from.x - clientX) > CLICK_TOLERANCE) state.current.wasDragged = true;
    };
    const release = () => {
      if (!from) return;
      from = undefined;
      endDrag();
    };
    const startWheel = () => {
      state.current.isByUser = true;
    };
    node.addEventListener('mousedown', press);
    node.addEventListener('wheel', startWheel, { passive: true });
    window.addEventListener('mousemove', drag);
    window.addEventListener('mouseup', release);
    return () => {
      node.removeEventListener('mousedown', press);
      node.removeEventListener('wheel', startWheel);
      window.removeEventListener('mousemove', drag);
      window.removeEventListener('mouseup', release);
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  /** A click also ends a drag with the mouse. */
  const wasDragged = () => state.current.wasDragged;
  return { scroll, moveTo, startDrag, endDrag, move, wasDragged };
};
