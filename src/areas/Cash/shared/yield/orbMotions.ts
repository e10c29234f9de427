import { Easing } from 'react-native';

import { along, type Motion } from '../../../../design/widgets/animations/motion';

const ease = Easing.bezier(0.42, 0, 1, 1);
const easeOut = Easing.out(ease);
const easeInOut = Easing.inOut(ease);
const exponential = (time: number) => 2 ** (10 * (time - 1));

const scaleOf = (scale: number) => ({ scale });
const opacityOf = (opacity: number) => ({ opacity });

export const haloMotion: Motion = {
  duration: 2500,
  frames: [
    { at: 0, values: { scale: 1 } },
    ...along([1, 1.15], [0.24, 0.52], exponential, scaleOf),
    ...along([1.15, 1], [0.53, 1], easeOut, scaleOf),
  ],
};

export const coreMotion: Motion = {
  duration: 3000,
  frames: [
    { at: 0, values: { opacity: 0.95 } },
    ...along([0.95, 0.85], [1 / 3, 2 / 3], easeInOut, opacityOf),
    ...along([0.85, 0.95], [0.67, 1], easeInOut, opacityOf),
  ],
};

const EXPANDED = 2.3;

/** Ring that is hidden behind the edge of the core, and expands every five seconds. */
export const ringMotion: Motion = {
  duration: 5000,
  frames: [
    { at: 0, values: { scale: 1, opacity: 0 } },
    { at: 0.799, values: { scale: 1, opacity: 0 } },
    ...along([1, EXPANDED], [0.8, 1], easeOut, (scale) => ({ scale, opacity: (EXPANDED - scale) / (EXPANDED - 1) })),
  ],
};
