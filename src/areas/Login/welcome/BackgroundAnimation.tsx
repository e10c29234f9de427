import { StyleSheet, View } from 'react-native';

import darkVideo from '../../../../assets/welcome/background-dark.mp4';
import lightVideo from '../../../../assets/welcome/background-light.mp4';
import { useColor, useLightOrDark } from '../../../design/foundations/theme/colors';
import { Animations } from '../../../design/widgets/animations/Animations';
import { LoopingVideo } from '../../../platform/LoopingVideo';

export const BackgroundAnimation = () => {
  const source = useLightOrDark(lightVideo, darkVideo);
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor: useColor('surface.background') }]}>
      <Animations.Fade animate instant={false} duration={700} delay={550} style={StyleSheet.absoluteFill}>
        <LoopingVideo key={source} source={source} />
      </Animations.Fade>
    </View>
  );
};
