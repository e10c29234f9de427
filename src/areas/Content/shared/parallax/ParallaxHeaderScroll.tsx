import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { usePictureHeight } from '../../../../design/foundations/layout/usePictureHeight';
import { useColor, useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { hasNativeDriver } from '../../../../platform/animationDriver';
import { useInert } from '../../../../platform/inert';
import { ImageSize } from '../ImageSize';
import { StatusBarFadeInCover } from './StatusBarFadeInCover';
import { type KeptScroll, useKeptScroll } from './useKeptScroll';
import { useIsHeaderFaint, useParallaxHeaderScrollAnimations } from './useParallaxHeaderScrollAnimations';
import { useStatusBarOverImage } from './useStatusBarOverImage';

const FIRST_HEIGHT = 400;

/** Image height divided by its visible height: the rest lies behind the content. */
const PICTURE_TO_AREA = 4 / 3;

type ParallaxHeaderScrollProps = PropsWithChildren<{
  /** Optional: a plain area replaces a missing image. */
  imageUri?: string | null;
  /** Height of the visible image area divided by its width. */
  imageAspectRatio?: number;
  floatingHeader?: ReactNode;
  /** Restores the scroll position of an earlier mount. */
  keptScroll?: KeptScroll;
}>;

const startAtTop: KeptScroll = { from: 0, onLeave: () => {} };

/** Scroll view whose content moves up over a header image. */
export const ParallaxHeaderScroll = ({
  imageUri,
  imageAspectRatio,
  floatingHeader,
  keptScroll = startAtTop,
  children,
}: ParallaxHeaderScrollProps) => {
  const [scrollY] = useState(() => new Animated.Value(0));
  const [{ width }, measure] = useOnLayoutMeasurements();
  const [{ height: headerHeight }, measureHeader] = useOnLayoutMeasurements();
  const [{ height: coverHeight }, measureCover] = useOnLayoutMeasurements();
  const imgHeight = usePictureHeight(width * (imageAspectRatio ?? 0)) || FIRST_HEIGHT;
  const pictureHeight = imgHeight * PICTURE_TO_AREA;
  const animations = { scrollY, imgHeight, headerHeight };
  const { imageScale, imageTranslation, headerOpacity } = useParallaxHeaderScrollAnimations(animations);
  const header = useInert(useIsHeaderFaint(animations));
  const { follow, ...scroll } = useKeptScroll(keptScroll);
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const placeholder = useColor('states.placeholder');
  useStatusBarOverImage(scrollY, imgHeight - coverHeight);
  return (
    <View onLayout={measure} style={[styles.fill, { backgroundColor }]}>
      <Animated.View style={[styles.image, { transform: [{ scale: imageScale }, { translateY: imageTranslation }] }]}>
        {imageUri ? (
          <ImageSize.UniversalContent uri={imageUri} width={width} height={pictureHeight} />
        ) : (
          <View style={{ height: pictureHeight, backgroundColor: placeholder }} />
        )}
      </Animated.View>
      <Animated.ScrollView
        {...scroll}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: hasNativeDriver,
          listener: follow,
        })}
        contentContainerStyle={[styles.content, { paddingTop: imgHeight }]}
      >
        {children}
      </Animated.ScrollView>
      {floatingHeader && (
        <Animated.View {...header} onLayout={measureHeader} style={[styles.header, { opacity: headerOpacity }]}>
          {floatingHeader}
        </Animated.View>
      )}
      <StatusBarFadeInCover animatedVal={scrollY} scrollThreshold={imgHeight} onLayout={measureCover} />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  image: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flexGrow: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
