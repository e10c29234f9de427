import { useCallback, useEffect, useRef } from 'react';
import { Platform, type ScrollViewInstance } from 'react-native';

interface ScaleScrollOptions {
  firstOffset: number;
  /** Called only when the user scrolls. */
  onMove: (offset: number) => void;
  /** Receives the offset where the scale stopped and returns where it should rest. */
  onRest: (offset: number) => number;
}

const restAfter = 100;
/** Largest movement of the mouse that still counts as a click. */
const slip = 4;

/** Follows a scroll view that a finger, a mouse or a wheel moves, and brings it to its place when it rests. */
export const useScaleScroll = ({ firstOffset, onMove, onRest }: ScaleScrollOptions) => {
  const scroll = useRef<ScrollViewInstance>(null);
  const state = useRef({ isHeld: false, isUsers: false, wasDragged: false, offset: firstOffset });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ onMove, onRest });
  useEffect(() => {
    latest.current = { onMove, onRest };
  });

  /** Scrolls to a position. Movement by the user no longer counts. */
  const moveTo = useCallback((x: number) => {
    state.current.isUsers = false;
    scroll.current?.scrollTo({ x, animated: true });
  }, []);

  const rest = () => {
    const { isHeld, isUsers, offset } = state.current;
    if (isHeld || !isUsers) return;
    state.current.isUsers = false;
    const target = latest.current.onRest(offset);
    if (target !== offset) moveTo(target);
  };
  // Phones send no end event for some movements, browsers for none.
  const restSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(rest, restAfter);
  };
  const hold = () => {
    state.current.isHeld = true;
    state.current.isUsers = true;
  };
  const letGo = () => {
    state.current.isHeld = false;
    restSoon();
  };
  const move = (offset: number) => {
    state.current.offset = offset;
    if (!state.current.isUsers) return;
    latest.current.onMove(offset);
    restSoon();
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
      hold();
    };
    const drag = ({ clientX }: MouseEvent) => {
      if (!from) return;
      node.scrollLeft = from.offset + from.x - clientX;
      if (Math.abs(from.x - clientX) > slip) state.current.wasDragged = true;
    };
    const release = () => {
      if (!from) return;
      from = undefined;
      letGo();
    };
    const turn = () => {
      state.current.isUsers = true;
    };
    node.addEventListener('mousedown', press);
    node.addEventListener('wheel', turn, { passive: true });
    window.addEventListener('mousemove', drag);
    window.addEventListener('mouseup', release);
    return () => {
      node.removeEventListener('mousedown', press);
      node.removeEventListener('wheel', turn);
      window.removeEventListener('mousemove', drag);
      window.removeEventListener('mouseup', release);
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  /** A click also ends a drag with the mouse. */
  const wasDragged = () => state.current.wasDragged;
  return { scroll, moveTo, hold, letGo, move, wasDragged };
};
