import type { ReactNode } from 'react';
import { type ImageResizeMode, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { ContentImage } from '../../server/ContentImage';
import { RemoteSvg } from '../../server/RemoteSvg';

type CircleContainerProps = { size?: number; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Only the ring. */
const CircleContainer = ({ size = 32, style, children }: CircleContainerProps) => {
  const borderColor = useColorSetting_DEPRECATED('background');
  const outer = { width: size + 2, height: size + 2, borderRadius: size, borderColor };
  return <View style={[styles.ring, outer, style]}>{children}</View>;
};

type PictureCircleProps = Omit<CircleContainerProps, 'children'> & {
  /** A URL, or an image bundled with the app. */
  source?: { uri: string } | number;
  resizeMode?: ImageResizeMode;
};

const PictureCircle = ({ source, size = 32, style, resizeMode }: PictureCircleProps) => {
  const vector = typeof source === 'object' && /\.(svg|SVG)$/.test(source.uri) ? source.uri : undefined;
  return (
    <CircleContainer size={size} style={style}>
      {vector && <RemoteSvg uri={vector} width="100%" height="100%" />}
      {source && !vector && (
        <ContentImage source={source} resizeMode={resizeMode} style={{ width: size, height: size }} />
      )}
    </CircleContainer>
  );
};

const NumberCircle = ({ number, size, style }: Omit<CircleContainerProps, 'children'> & { number: number }) => {
  const backgroundColor = useColorSetting_DEPRECATED('velorHighlight');
  return (
    <CircleContainer size={size} style={[{ backgroundColor }, style]}>
      <VelorText.Caption color="text.onMedia">{number}</VelorText.Caption>
    </CircleContainer>
  );
};

export const VelorCircle = Object.assign(PictureCircle, {
  Base: CircleContainer,
  Number: NumberCircle,
  Orrin: () => <PictureCircle source={require('../../../../assets/orrin_circle_image.png')} />,
});

const styles = StyleSheet.create({
  ring: { borderWidth: 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
