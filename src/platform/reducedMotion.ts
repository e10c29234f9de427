import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

// Asked once for everything that moves: what appears later knows it from its first moment.
let isReduced = false;
let isFollowed = false;
const listeners = new Set<() => void>();

const learn = (next: boolean) => {
  isReduced = next;
  for (const tell of listeners) tell();
};

const follow = () => {
  isFollowed = true;
  void AccessibilityInfo.isReduceMotionEnabled().then(learn);
  AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
};

const subscribe = (redraw: () => void) => {
  if (!isFollowed) follow();
  listeners.add(redraw);
  return () => void listeners.delete(redraw);
};

/** Whether the person has asked the system for less motion. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
