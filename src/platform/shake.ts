import { Accelerometer } from 'expo-sensors';

// In units of the earth's pull: a phone at rest shows 1, a brisk walk hardly 2.
const shaking = 2.7;
const pause = 1000;

/** Calls back each time the phone is shaken. Call what it returns to stop. */
export const onShake = (callback: () => void) => {
  let last = -Infinity;
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    const now = performance.now();
    if (Math.hypot(x, y, z) < shaking || now - last < pause) return;
    last = now;
    callback();
  });
  return () => subscription.remove();
};
