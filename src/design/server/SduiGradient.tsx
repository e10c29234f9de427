import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { View, type ViewProps } from 'react-native';

import { throwErrorSafe } from '../../core/reporting/errors';
import { useTheme } from '../foundations/theme/useTheme';
import { type ByMode, valueForMode } from './uiColor';

type Gradient = {
  colors: (string | null)[] | null;
  /** Position of each colour, from 0 to 1. */
  locations?: (number | null)[] | null;
  /** In degrees: 0 points up, 90 to the right. By default the gradient runs downwards. */
  angle?: number | null;
};

export type ServerGradient = ByMode<Gradient>;

/** Start and end of a gradient at this angle, through the centre of the box and reaching its corners. */
export const endsOfAngle = (degrees: number) => {
  const radians = (degrees * Math.PI) / 180;
  const [x, y] = [Math.sin(radians), -Math.cos(radians)];
  const half = (Math.abs(x) + Math.abs(y)) / 2;
  return { start: { x: 0.5 - x * half, y: 0.5 - y * half }, end: { x: 0.5 + x * half, y: 0.5 + y * half } };
};

type SduiGradientProps = PropsWithChildren<ViewProps & { gradient: ServerGradient }>;

export const SduiGradient = ({ gradient, ...props }: SduiGradientProps) => {
  const { mode } = useTheme();
  const found = valueForMode(gradient, mode);
  if (!found) throwErrorSafe(new Error('Incorrect gradient value'));
  const [first, second = first, ...others] = found?.value?.colors?.filter((color) => color !== null) ?? [];
  if (!found?.value || first === undefined || second === undefined) return <View {...props} />;
  const { locations, angle } = found.value;
  return (
    <LinearGradient
      {...props}
      {...(typeof angle === 'number' && endsOfAngle(angle))}
      colors={[first, second, ...others]}
      locations={locations?.length === others.length + 2 ? (locations as [number, number, ...number[]]) : undefined}
    />
  );
};
