/*
 * Lays out an article below a hero image that scrolls with a parallax effect, with buttons
 * floating over the image. The content comes from the context and not from props, so the view
 * needs `UniversalContentContextProvider` above it; without one, or for a story or a video, it
 * renders nothing. The scroll position starts from the content memory and is written back to it
 * when the reader leaves.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { Scrim } from '../../../../design/widgets/basics/Scrim';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { NavHeader } from '../../../../design/widgets/page/NavHeader';
import { useGoBack } from '../../../../navigation/hooks';
import { NO_SHADE, SHADE } from '../../../../sdui/cards/scrim.data';
import { ParallaxHeaderScroll } from '../../shared/parallax/ParallaxHeaderScroll';
import { useUniversalContentContext } from '../contentContext';
import { useContentMemory } from '../useContentMemory';
import { ArticleBody } from './ArticleBody';
import { ArticleFooter } from './ArticleFooter';
import { ArticleHeader } from './ArticleHeader';
import { ArticleSDUIButtonContainer } from './ArticleSDUIButton';

/**
 * Shared by both buttons, so that they match. `as const` keeps the color setting a literal type
 * instead of a plain `string`.
 */
const circleButton = {
  active: true,
  size: 39,
  backgroundColorSetting: 'ArticleHeader.buttonBackground',
} as const;

/**
 * Kept outside the component, so `Scrim` gets the same array on each render.
 */
const shade = [SHADE, NO_SHADE] as const;

/** Close and share buttons over the image. */
const FloatingHeader = ({ onSharePress }: { onSharePress?: () => void }) => {
  // Called through an arrow function below, so that the press event isn't passed to it as an
  // argument.
  const goBack = useGoBack();
  return (
    <>
      <Scrim topHeight={120} topColors={shade} bottomHeight={0} />
      <VelorBackground.StatusBarSpacer />
      <VelorPadded useFlex={false}>
        <ThemeContext.LightProvider>
          <NavHeader
            HeaderLeft={
              <Buttons.CircleIcon {...circleButton} accessibilityLabel="Close" onPress={() => goBack()}>
                <VelorIcon.Close width={20} height={20} fill="white" />
              </Buttons.CircleIcon>
            }
            HeaderRight={
              onSharePress && (
                <Buttons.CircleIcon {...circleButton} accessibilityLabel="Share" onPress={onSharePress}>
                  <VelorIcon.ShareBoxUp width={16} height={18} />
                </Buttons.CircleIcon>
              )
            }
          />
        </ThemeContext.LightProvider>
      </VelorPadded>
    </>
  );
};

/**
 * The children are only mounted once the check below passes, so the hooks of the header, body and
 * footer don't run for other kinds of content.
 */
const ArticleDisplay = ({ children }: PropsWithChildren) => {
  const content = useUniversalContentContext();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const [{ scrolled }, remember] = useContentMemory();
  // Follows the hooks, because they must run in the same order on each render. The `?.` also
  // covers a null context.
  if (content?.contentType !== 'article') return null;
  return (
    <View style={styles.fill}>
      <ParallaxHeaderScroll
        imageUri={content.hero}
        imageAspectRatio={1}
        floatingHeader={<FloatingHeader onSharePress={content.onSharePress} />}
        keptScroll={{ from: scrolled, onLeave: (place) => remember({ scrolled: place }) }}
      >
        <View style={{ flexGrow: 1, backgroundColor }}>
          {children}
          <Spacer.V spacing={20} />
        </View>
      </ParallaxHeaderScroll>
      <ArticleSDUIButtonContainer />
    </View>
  );
};

/**
 * The footer stands outside of `VelorPadded`, so it doesn't get the padding that the header and
 * body share.
 */
export const ArticleView = () => (
  <ArticleDisplay>
    <VelorPadded useFlex={false}>
      <ArticleHeader />
      <ArticleBody />
    </VelorPadded>
    <ArticleFooter />
  </ArticleDisplay>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
