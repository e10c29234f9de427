/*
 * Builds the keyframes for a column that pauses on each row and then moves up by one. getRowMotion
 * keeps one motion per row count, so repeated renders get the same object.
 */
import type { Motion } from '../../../../design/widgets/animations/motion';

export const ROW_HEIGHT = 75;

const PAUSE_DURATION = 2200;
const MOVE_DURATION = 800;

const motions = new Map<number, Motion>();

const createRowMotion = (total: number): Motion => {
  // Two rows take 6000, with frames at 0, 0.37, 0.5, 0.87 and 1, ending at -150.
  const duration = total * (PAUSE_DURATION + MOVE_DURATION);
  const at = (time: number, index: number) => ({ at: time / duration, values: { translateY: -index * ROW_HEIGHT } });
  return {
    duration,
    frames: Array.from({ length: total }, (_, index) => {
      const start = index * (PAUSE_DURATION + MOVE_DURATION);
      return [at(start, index), at(start + PAUSE_DURATION, index)];
    })
      .flat()
      .concat(at(duration, total)),
  };
};

/** Animation that moves up by one row at a time, until all rows have passed. */
export const getRowMotion = (total: number) => {
  const motion = motions.get(total) ?? createRowMotion(total);
  motions.set(total, motion);
  return motion;
};
