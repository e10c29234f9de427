import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useInert } from '../../../platform/inert';
import { touches } from '../../foundations/layout/touches';
import { FadingContainer } from './FadingContainer';
import { TranslatingContainer } from './TranslatingContainer';
import type { ContainerProps } from './useTween';

export type CrossFadeProps = Omit<ContainerProps, 'children'> & {
  InitialView?: ReactNode;
  FinalView?: ReactNode;
  animate?: boolean;
  delay?: number;
  /** Distance that both views slide during the fade. */
  withTranslation?: number;
};

/** Both views fill the container, which has no size of its own. */
export const CrossFadeBase = ({
  InitialView,
  FinalView,
  animate = false,
  delay = 0,
  withTranslation = 0,
  ...container
}: CrossFadeProps) => {
  const timing = { animate, delay };
  return (
    <Animated.View {...container}>
      <TranslatingContainer
        {...timing}
        {...useInert(animate)}
        toValue={-withTranslation}
        style={[StyleSheet.absoluteFill, animate ? touches.none : touches.content]}
      >
        <FadingContainer {...timing} fromValue={1} toValue={0} style={[styles.fill, touches.content]}>
          {InitialView}
        </FadingContainer>
      </TranslatingContainer>
      <TranslatingContainer
        {...timing}
        {...useInert(!animate)}
        fromValue={withTranslation}
        toValue={0}
        style={[StyleSheet.absoluteFill, animate ? touches.content : touches.none]}
      >
        <FadingContainer {...timing} style={[styles.fill, touches.content]}>
          {FinalView}
        </FadingContainer>
      </TranslatingContainer>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
