import { Animated, StyleSheet } from 'react-native';

import { useInert } from '../../../platform/inert';
import { touches } from '../../foundations/layout/touches';
import type { CrossFadeProps } from './CrossFadeBase';
import { FadingContainer } from './FadingContainer';

/** A cross-fade with the height of the taller view, so that content below doesn't move. */
export const CrossFadeWithSameHeight = ({
  InitialView,
  FinalView,
  animate = false,
  delay = 0,
  style,
  ...container
}: Omit<CrossFadeProps, 'withTranslation'>) => (
  <Animated.View {...container} style={[styles.row, style]}>
    <FadingContainer
      {...useInert(animate)}
      animate={animate}
      delay={delay}
      fromValue={1}
      toValue={0}
      style={[styles.view, animate ? touches.none : touches.content]}
    >
      {InitialView}
    </FadingContainer>
    <FadingContainer
      {...useInert(!animate)}
      animate={animate}
      delay={delay}
      style={[styles.view, styles.over, animate ? touches.content : touches.none]}
    >
      {FinalView}
    </FadingContainer>
  </Animated.View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  view: { width: '100%' },
  over: { marginLeft: '-100%' },
});
