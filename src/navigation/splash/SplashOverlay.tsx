import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { selectIsOnSplash } from '../../core/appState/state';
import { useSelector, useStore } from '../../core/store/hooks';
import { Wordmark } from '../../design/foundations/icons/VelorLogo';
import { AppCover } from '../../design/widgets/modals/ModalContent';
import { hasNativeDriver } from '../../platform/animationDriver';
import { useInert } from '../../platform/inert';
import { SplashAnimation } from '../../platform/SplashAnimation';

/** Duration of the fade in milliseconds. */
export const SPLASH_HIDE_DELAY = 300;

/** Covers its children immediately, also for screen readers and the keyboard, and fades out to reveal them. */
export const SplashOverlay = ({ children }: PropsWithChildren) => {
  const { getState, subscribe } = useStore();
  const showSplash = useSelector(selectIsOnSplash);
  const [isMounted, setIsMounted] = useState(showSplash);
  const [opacity] = useState(() => new Animated.Value(1));

  // Subscribes to the store instead of rendering: the fade must run while the first page is still rendering.
  useEffect(() => {
    let isShown: boolean | undefined;
    let fade: Animated.CompositeAnimation | undefined;
    const follow = () => {
      const next = selectIsOnSplash(getState());
      if (next === isShown) return;
      isShown = next;
      fade?.stop();
      const duration = next ? 0 : SPLASH_HIDE_DELAY;
      fade = Animated.timing(opacity, { toValue: next ? 1 : 0, duration, useNativeDriver: hasNativeDriver });
      fade.start(({ finished }) => finished && setIsMounted(next));
    };
    follow();
    const unfollow = subscribe(follow);
    return () => {
      unfollow();
      fade?.stop();
    };
  }, [getState, subscribe, opacity]);

  const cover = (showSplash || isMounted) && (
    <View testID="splash" style={[StyleSheet.absoluteFill, styles.cover]}>
      <Animated.View style={{ opacity }}>
        <SplashAnimation height={60} still={<Wordmark width={120} height={38.4} fill="white" />} />
      </Animated.View>
    </View>
  );
  const outerCover = useContext(AppCover);
  return (
    <View style={styles.container}>
      <View {...useInert(showSplash)} style={styles.container}>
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
