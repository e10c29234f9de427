import type { Timing } from './useTween';
import { useTween } from './useTween';

export type SizeProps = Timing & { fromValue?: number; toValue?: number; animate?: boolean };

/** A height or width that animates between two ends when `animate` changes. New ends apply immediately. */
export const useSize = (
  { fromValue = 0, toValue = 0, animate = false, duration = 200, delay, easing }: SizeProps,
  disableZero: boolean,
) => {
  const jumpWith = `${fromValue} ${toValue}`;
  const size = useTween(animate ? toValue : fromValue, { duration, delay, easing, jumpWith, stepped: true });
  return disableZero && !fromValue && !toValue ? undefined : size;
};
