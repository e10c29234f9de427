import { type ComponentType, memo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { useLightOrDark } from '../../foundations/theme/colors';
import { SvgA, SvgADark, SvgB, SvgBDark, SvgHalf, SvgHalfDark } from './dashArtwork';
import { VelorBackground, type VelorBackgroundProps } from './VelorBackground';

const { width, height: windowHeight } = Dimensions.get('window');

type Artwork = ComponentType<{ width: number; height: number }>;

const decoration = (Light: Artwork, Dark: Artwork) =>
  memo(({ height = windowHeight }: { height?: number }) => {
    const Drawing = useLightOrDark(Light, Dark);
    return (
      <View style={styles.decoration} aria-hidden>
        <Drawing width={width} height={height} />
      </View>
    );
  });

const half = decoration(SvgHalf, SvgHalfDark);

const Dashes = {
  A: decoration(SvgA, SvgADark),
  B: decoration(SvgB, SvgBDark),
  M: half,
  /** Same height as its modal. */
  Modal: half,
};

const decorated = (Decoration: ComponentType) =>
  function DecoratedBackground(props: VelorBackgroundProps) {
    return <VelorBackground bgElement={<Decoration />} {...props} />;
  };

export const DashA = decorated(Dashes.A);
export const DashB = decorated(Dashes.B);
export const DashM = decorated(Dashes.M);

const styles = StyleSheet.create({ decoration: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } });
