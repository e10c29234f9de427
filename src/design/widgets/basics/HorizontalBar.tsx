import { View } from 'react-native';

import { useColor } from '../../foundations/theme/colors';
import type { ColorToken } from '../../foundations/theme/palettes';

type HorizontalBarProps = { color?: ColorToken; height?: number; marginVertical?: number; marginTop?: number };

/** A thick bar between sections. */
export const HorizontalBar = ({
  color = 'surface.divider',
  height = 10,
  marginVertical = 0,
  marginTop,
}: HorizontalBarProps) => (
  <View style={{ width: '100%', height, backgroundColor: useColor(color), marginVertical, marginTop }} />
);
