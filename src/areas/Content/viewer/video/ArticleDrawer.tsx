/*
 * Lays the article of a video over the player and slides it in and out with the show flag. The
 * parent owns that flag and the kept scroll position; the drawer only calls onDismiss and passes
 * scroll events on. It stays mounted while it is hidden, so what it holds survives closing and
 * opening again.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { TranslatingContainer } from '../../../../design/widgets/animations/TranslatingContainer';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorScroll } from '../../../../design/widgets/simple-page/VelorScroll';
import { useInert } from '../../../../platform/inert';
import { NO_SHADE } from '../../../../sdui/cards/scrim.data';
import { type KeptScroll, useKeptScroll } from '../../shared/parallax/useKeptScroll';
import { ArticleSDUIButtonContainer } from '../article/ArticleSDUIButton';
import { useUniversalContentContext } from '../contentContext';

/**
 * Runs from top to bottom, the default direction of LinearGradient. The const assertion keeps it a
 * tuple of two colours instead of a plain array.
 */
const shade = [NO_SHADE, 'black'] as const;

type ArticleDrawerProps = PropsWithChildren<{ show: boolean; onDismiss: () => void; keptScroll: KeptScroll }>;

/** Article that slides up over the video, which keeps playing. */
export const ArticleDrawer = ({ show, onDismiss, keptScroll, children }: ArticleDrawerProps) => {
  // The closed drawer is moved down by the whole window height, which puts it below the visible
  // area on every screen size.
  const { height } = useWindowDimensions();
  const content = useUniversalContentContext();
  // The scroll handler is taken out by name, and the remaining props are spread first so that the
  // ones written out on the scroll view win.
  const { follow, ...scroll } = useKeptScroll(keptScroll);
  // Needed because the hidden drawer is still mounted: its buttons and text must not be reachable
  // while the video is in front.
  const inert = useInert(!show);
  // Has to stay below the hooks, which React needs to run in the same order on each render,
  // whatever the content type is.
  if (content?.contentType !== 'video') return null;
  // Later siblings paint over earlier ones: first the dimming layer, then the blur, then the
  // gradient, and the article on top.
  return (
    <TranslatingContainer {...inert} animate={show} fromValue={height} toValue={0} style={StyleSheet.absoluteFill}>
      <View style={[StyleSheet.absoluteFill, styles.dim]} />
      <BlurView tint="dark" intensity={70} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
      <ThemeContext.DarkProvider>
        <VelorBackground.StatusBarSpacer />
        <PressableOpacityV2 onPress={onDismiss} style={styles.back}>
          <VelorIcon.ChevronDown width={16} height={16} fill="white" />
          <VelorText.Overline color="text.onMedia">Back to Video</VelorText.Overline>
        </PressableOpacityV2>
        <VelorScroll {...scroll} onScroll={follow} scrollEventThrottle={100} style={styles.fill}>
          <View>
            {children}
            <Spacer.V spacing={22} />
          </View>
        </VelorScroll>
        <ArticleSDUIButtonContainer />
      </ThemeContext.DarkProvider>
    </TranslatingContainer>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dim: { backgroundColor: 'black', opacity: 0.65 },
  back: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 48, padding: 8 },
});
