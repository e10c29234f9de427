import { Accelerometer } from 'expo-sensors';

// In units of gravity: a phone at rest measures 1, a brisk walk almost 2.
const threshold = 2.7;
const pause = 1000;

/** Calls back each time the phone is shaken. Call the returned function to stop. */
export const onShake = (callback: () => void) => {
  let last = -Infinity;
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    const now = performance.now();
    if (Math.hypot(x, y, z) < threshold || now - last < pause) return;
    last = now;
    callback();
  });
  return () => subscription.remove();
};
