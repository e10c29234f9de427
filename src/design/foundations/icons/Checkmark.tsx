import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';

import { useColor, useLightOrDark } from '../theme/colors';
import { Drawing, GlyphPath, type IconProps } from './Glyph';
import { moreGlyphs } from './moreGlyphs.data';

type CheckmarkProps = IconProps & { checkmarkOnly?: boolean; complete?: boolean };

/**
 * A ring; with `complete`, a filled circle with a checkmark; with `checkmarkOnly`, only the checkmark in the colour
 * `fill`.
 */
export const CheckmarkSvg = ({ checkmarkOnly, complete, fill, ...props }: CheckmarkProps) => {
  const color = useColor('icon.primary');
  const mark = useLightOrDark('white', '#1E1E1E');
  return (
    <Drawing width={24} height={24} viewBox="0 0 24 24" {...props}>
      {checkmarkOnly ? (
        <GlyphPath path={moreGlyphs.check} size={24} fill={fill ?? 'none'} />
      ) : (
        <Circle
          cx={12}
          cy={12}
          r={11.5}
          fill={complete ? color : 'transparent'}
          stroke={complete ? 'none' : color}
          strokeWidth={1}
        />
      )}
      {!checkmarkOnly && complete && <GlyphPath path={moreGlyphs.check} size={16} left={4} top={4} fill={mark} />}
    </Drawing>
  );
};

type FilledCircleCheckmarkProps = { complete?: boolean; width?: number; height?: number };

export const FilledCircleCheckmark = ({ complete, width = 24, height = 24 }: FilledCircleCheckmarkProps) => {
  const selected = useColor('states.selected');
  const mark = useColor('surface.background');
  const divider = useColor('surface.divider');
  const size = { width, height, borderRadius: width };
  if (!complete) return <View style={[size, { borderWidth: 1, borderColor: divider }]} />;
  return (
    <View style={[size, styles.centred, { backgroundColor: selected }]}>
      <CheckmarkSvg checkmarkOnly width={0.75 * width} height={0.75 * height} fill={mark} />
    </View>
  );
};

export const RadioView = ({ selected }: { selected?: boolean }) => {
  const ground = useColor('states.selected');
  const dot = useColor('text.onPrimary');
  return selected ? (
    <View style={[styles.radio, styles.centred, { backgroundColor: ground }]}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  radio: { width: 20, height: 20, borderRadius: 10 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
