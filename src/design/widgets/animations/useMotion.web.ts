import { StyleSheet, type ViewStyle } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';
import { type Motion, withRest } from './motion';

const round = (value: number) => Number(value.toFixed(4));

const ruleOf = (values: Motion['frames'][number]['values']) => {
  const { opacity, scale, translateX, translateY, rotate } = withRest(values);
  const place = `translate(${round(translateX)}px, ${round(translateY)}px)`;
  return { opacity: round(opacity), transform: `${place} rotate(${round(rotate)}deg) scale(${round(scale)})` };
};

const keyframesOf = ({ frames }: Motion) =>
  Object.fromEntries(frames.map(({ at, values }) => [`${round(at * 100)}%`, ruleOf(values)]));

const createStyles = (motion: Motion) =>
  StyleSheet.create({
    moving: {
      animationKeyframes: [keyframesOf(motion)],
      animationDuration: `${motion.duration}ms`,
      animationDelay: `${motion.delay ?? 0}ms`,
      animationIterationCount: motion.once ? 1 : 'infinite',
      animationFillMode: 'both',
      animationTimingFunction: 'linear',
    } as ViewStyle,
    paused: { animationPlayState: 'paused' } as ViewStyle,
  });

const known = new WeakMap<Motion, ReturnType<typeof createStyles>>();

const stylesOf = (motion: Motion) => {
  const styles = known.get(motion) ?? createStyles(motion);
  known.set(motion, styles);
  return styles;
};

/** Runs as a CSS animation, without re-rendering. */
export const useMotion = (motion: Motion, isMoving = true) => {
  const isReduced = useReducedMotion();
  const { moving, paused } = stylesOf(motion);
  if (isReduced) return ruleOf(motion.frames[0]?.values ?? {}) as ViewStyle;
  return isMoving ? moving : [moving, paused];
};
