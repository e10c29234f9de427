import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { Drawing } from '../../../../design/foundations/icons/Glyph';
import { VelorText } from '../../../../design/foundations/text/Text';
import { ON_PICTURE } from './colors.data';

const Logo = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.logo}>
    <Drawing width={22} height={22} viewBox="0 0 22 22">
      {children}
    </Drawing>
    <VelorText.SubtitleOne overrideColor={ON_PICTURE}>{name}</VelorText.SubtitleOne>
  </View>
);

const line = { stroke: ON_PICTURE, strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const BeaconLogo = () => (
  <Logo name="Tallow Bay">
    <Path
      {...line}
      d="M8 20l1.4-12h3.2L14 20zM8.6 15h4.8M9 8V4.6L11 3l2 1.6V8M2.5 4.5L6 5.6M19.500 4.500L16 5.600M6 20h10"
    />
  </Logo>
);

export const OakLogo = () => (
  <Logo name="Oakmere">
    <Circle {...line} cx={11} cy={8} r={6} />
    <Path {...line} d="M11 20V8M11 13.500l3-2.500M11 11.500L8.500 9.500M7 20h8" />
  </Logo>
);

const styles = StyleSheet.create({ logo: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
