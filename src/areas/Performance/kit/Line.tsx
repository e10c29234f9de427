import { curveBasis, curveLinear, curveStep, line } from 'd3-shape';
import { memo } from 'react';
import { Path, type PathProps } from 'react-native-svg';

import { type LinearScale, toPixels } from './linearScale';

const curves = { smooth: curveBasis, straight: curveLinear, step: curveStep };

export type Curve = keyof typeof curves;

/** Path through evenly spaced values. */
export const linePath = (values: readonly number[], x: LinearScale, y: LinearScale, curve: Curve) =>
  line<number>(
    (_, index) => toPixels(x, index),
    (value) => toPixels(y, value),
  ).curve(curves[curve])(values) ?? '';

/** One line of a chart. */
export const Line = memo(({ path, ...style }: { path: string } & Omit<PathProps, 'd'>) =>
  path ? <Path fill="none" strokeWidth={2} {...style} d={path} /> : null,
);
