import { useRef } from 'react';
import { type GestureResponderEvent, type LayoutChangeEvent, Platform, type ViewStyle } from 'react-native';

type Slide = { onMove: (fraction: number) => void; onEnd: (fraction: number) => void };

// Otherwise the browser scrolls the page by a touch that begins here.
export const keepsTouches = Platform.OS === 'web' && ({ touchAction: 'none' } as ViewStyle);

/** Follows a finger along a bar, from 0 at its left end to 1. What lies in the bar takes no touches. */
export const useSlide = ({ onMove, onEnd }: Slide) => {
  const width = useRef(0);
  const left = useRef(0);
  const fractionAt = ({ nativeEvent }: GestureResponderEvent) =>
    width.current ? Math.min(Math.max((nativeEvent.pageX - left.current) / width.current, 0), 1) : 0;
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      width.current = nativeEvent.layout.width;
    },
    onStartShouldSetResponder: () => true,
    // A page that scrolls would take the finger away.
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event: GestureResponderEvent) => {
      left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
      onMove(fractionAt(event));
    },
    onResponderMove: (event: GestureResponderEvent) => onMove(fractionAt(event)),
    onResponderRelease: (event: GestureResponderEvent) => onEnd(fractionAt(event)),
    onResponderTerminate: (event: GestureResponderEvent) => onEnd(fractionAt(event)),
  };
};
