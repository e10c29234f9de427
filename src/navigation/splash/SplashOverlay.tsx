import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { selectIsOnSplash } from '../../core/appState/state';
import { useSelector } from '../../core/store/hooks';
import { AppCover } from '../../design/widgets/modals/ModalContent';
import { hasNativeDriver } from '../../platform/animationDriver';
import { useOutOfReach } from '../../platform/outOfReach';
import { SplashAnimation } from '../../platform/SplashAnimation';

/** How long the cover fades. */
export const SPLASH_HIDE_DELAY = 300;

/** Covers what it holds at once, for readers and keys too, and uncovers it slowly. */
export const SplashOverlay = ({ children }: PropsWithChildren) => {
  const showSplash = useSelector(selectIsOnSplash);
  const [isDrawn, setIsDrawn] = useState(showSplash);
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const duration = showSplash ? 0 : SPLASH_HIDE_DELAY;
    const fade = Animated.timing(opacity, { toValue: showSplash ? 1 : 0, duration, useNativeDriver: hasNativeDriver });
    fade.start(({ finished }) => finished && setIsDrawn(showSplash));
    return () => fade.stop();
  }, [showSplash, opacity]);

  const cover = (showSplash || isDrawn) && (
    <View testID="splash" style={[StyleSheet.absoluteFill, styles.cover]}>
      <Animated.View style={{ opacity }}>
        <SplashAnimation height={60} />
      </Animated.View>
    </View>
  );
  const outerCover = useContext(AppCover);
  return (
    <View style={styles.container}>
      <View {...useOutOfReach(showSplash)} style={styles.container}>
        <AppCover value={outerCover || cover}>{children}</AppCover>
      </View>
      {cover}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  cover: { backgroundColor: 'black', justifyContent: 'center', alignItems: 'center' },
});
