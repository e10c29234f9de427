import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../../design/foundations/icons/VelorIcon';
import { useColor } from '../../../../../design/foundations/theme/colors';
import { Buttons } from '../../../../../design/widgets/buttons/older/Buttons';

interface AgeSliderProps {
  value: number;
  prefix?: string;
  postfix?: string;
  leftShift: number;
  buttonWidth: number;
  sliderHeight?: number;
}

/** Shows the age of the chosen year below it. The chart itself takes the finger. */
export const AgeSlider = ({
  value,
  prefix = '',
  postfix = '',
  leftShift,
  buttonWidth,
  sliderHeight = 40,
}: AgeSliderProps) => {
  const color = useColor('text.secondary');
  return (
    <View style={{ height: sliderHeight }}>
      <View style={[StyleSheet.absoluteFill, styles.track, { backgroundColor: color }]} />
      <Buttons.Pill
        text={`${prefix}${value}${postfix}`}
        bgColor="button.alternate.background"
        textColor="black-white"
        height={sliderHeight - 4}
        width={buttonWidth - 4}
        IconLeft={<VelorIcon.ChevronLeft width={8} height={8} fill={color} />}
        IconRight={<VelorIcon.ChevronRight width={8} height={8} fill={color} />}
        style={[styles.pill, { left: leftShift }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { borderRadius: 20, opacity: 0.2 },
  // An age over 100 stays on one line.
  pill: { position: 'absolute', top: 0, margin: 2, paddingHorizontal: 4, boxShadow: '0 0 10px rgba(0, 0, 0, 0.12)' },
});
