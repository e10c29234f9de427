import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Swipe = {
  isEnabled: boolean;
  /** Called with the distance from the start of the swipe, in points. */
  onMove: (distance: number) => void;
  /** Called with the direction of the swipe, or 0 if the finger returned or the swipe was cancelled. */
  onEnd: (direction: number) => void;
};

/** Points that a finger moves before it swipes. Native scroll views start earlier, and then cancel the touch here. */
const SLOP = 12;
const MIN_DISTANCE = 24;

/** Follows swipes to the left and right that no native scroll view inside has taken. */
export const useSwipe = ({ isEnabled, onMove, onEnd }: Swipe) => {
  const start = useRef({ x: 0, y: 0 });
  const last = useRef({ x: 0, direction: 0 });
  const begin = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    start.current = { x, y };
    last.current = { x, direction: 0 };
  };
  return {
    onTouchStart: begin,
    onMoveShouldSetResponder: ({ nativeEvent: { pageX, pageY, touches } }: GestureResponderEvent) => {
      const distance = Math.abs(pageX - start.current.x);
      return isEnabled && touches.length === 1 && distance > SLOP && distance > 2 * Math.abs(pageY - start.current.y);
    },
    // Starts from here, so that nothing moves if a native scroll view takes the same touch.
    onResponderGrant: begin,
    onResponderMove: ({ nativeEvent: { pageX: x } }: GestureResponderEvent) => {
      last.current = { x, direction: Math.sign(x - last.current.x) || last.current.direction };
      onMove(x - start.current.x);
    },
    onResponderRelease: () => {
      const distance = last.current.x - start.current.x;
      const { direction } = last.current;
      onEnd(distance * direction > MIN_DISTANCE ? direction : 0);
    },
    onResponderTerminate: () => onEnd(0),
  };
};
