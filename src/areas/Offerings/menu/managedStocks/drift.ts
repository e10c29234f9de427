import type { Motion } from '../../../../design/widgets/animations/motion';

/** Distance between two rows. */
export const PITCH = 75;

const REST = 2200;
const STEP = 800;

const known = new Map<number, Motion>();

const createDrift = (total: number): Motion => {
  const duration = total * (REST + STEP);
  const at = (time: number, index: number) => ({ at: time / duration, values: { translateY: -index * PITCH } });
  return {
    duration,
    frames: Array.from({ length: total }, (_, index) => {
      const start = index * (REST + STEP);
      return [at(start, index), at(start + REST, index)];
    })
      .flat()
      .concat(at(duration, total)),
  };
};

/** Animation that moves up by one row at a time, until all rows have passed. */
export const driftOf = (total: number) => {
  const drift = known.get(total) ?? createDrift(total);
  known.set(total, drift);
  return drift;
};
