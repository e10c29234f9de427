import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';

/** Picture of a bank with a secured connection. */
const BankPicture = () => {
  const backgroundColor = useColor('surface.accent');
  const ink = useColor('accent.core');
  return (
    <Svg width={120} height={150} viewBox="0 0 120 150" aria-hidden>
      <Rect width={120} height={150} rx={12} fill={backgroundColor} />
      <Path d="M60 26L94 45V50H26V45Z" fill={ink} />
      {[33, 49, 65, 81].map((x) => (
        <Rect key={x} x={x} y={54} width={6} height={20} fill={ink} />
      ))}
      <Rect x={26} y={78} width={68} height={6} fill={ink} />
      {[91, 98].map((y) => (
        <Circle key={y} cx={60} cy={y} r={1.5} fill={ink} />
      ))}
      <Path d="M55 110V107A5 5 0 0 1 65 107V110" stroke={ink} strokeWidth={2.5} fill="none" />
      <Rect x={50} y={110} width={20} height={15} rx={3} fill={ink} />
      <Circle cx={60} cy={117.5} r={2} fill={backgroundColor} />
    </Svg>
  );
};

type BankIntroProps = { title: string; text: string };

/** Explains why a bank is needed, as the body of a page with one button. */
export const BankIntro = ({ title, text }: BankIntroProps) => (
  <View style={styles.column}>
    <BankPicture />
    <Spacer.V spacing={8} />
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'flex-start', paddingTop: 20 } });
