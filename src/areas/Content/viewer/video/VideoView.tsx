/*
 * Shows a video over the full screen and opens its article in a drawer, on a press or after a
 * delay. The state isArticleShown steers it all: it moves the drawer, fades the header and decides
 * whether the film or the drawer can be used. It starts from the content memory and is written
 * back on unmount, so a return to the same content finds the article as it was left.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useSyncStatusBarOnNavigationFocus } from '../../../../design/foundations/theme/statusBar';
import { FadeInContainer } from '../../../../design/widgets/animations/FadeInContainer';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { ScreenReaderHeading } from '../../../../design/widgets/basics/ScreenReaderHeading';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { NavHeader } from '../../../../design/widgets/page/NavHeader';
import { useGoBack, useNavigationFocus } from '../../../../navigation/hooks';
import { useInert } from '../../../../platform/inert';
import { ControlledVideo } from '../../../VideoTour/shared/players/ControlledVideo';
import { ArticleBody } from '../article/ArticleBody';
import { ArticleFooter } from '../article/ArticleFooter';
import { ArticleHeader } from '../article/ArticleHeader';
import { useUniversalContentContext } from '../contentContext';
import { useContentMemory } from '../useContentMemory';
import { ArticleDrawer } from './ArticleDrawer';

/**
 * The const assertion keeps the colour name a literal type, so the object can be spread into the
 * button's props.
 */
const circleButton = {
  active: true,
  size: 36,
  backgroundColorSetting: 'Buttons.circle.background.darkCircle',
} as const;

/** Milliseconds until the article opens by itself: short after the video starts, longer if it never does. */
const articleDelay = { playing: 1000, waiting: 5000 };

/**
 * Without onSharePress the right side stays empty. The arrow around goBack keeps the press event
 * from being passed to it as an argument.
 */
const Header = ({ onSharePress }: { onSharePress?: () => void }) => {
  const goBack = useGoBack();
  return (
    <View style={styles.header}>
      <NavHeader
        HeaderLeft={
          <Buttons.CircleIcon {...circleButton} accessibilityLabel="Back" onPress={() => goBack()}>
            <VelorIcon.ChevronLeft width={20} height={20} fill="white" />
          </Buttons.CircleIcon>
        }
        HeaderRight={
          onSharePress && (
            <Buttons.CircleIcon {...circleButton} accessibilityLabel="Share" onPress={onSharePress}>
              <VelorIcon.ShareBoxUp width={13} height={14} fill="white" />
            </Buttons.CircleIcon>
          )
        }
      />
    </View>
  );
};

const ReadFullArticle = ({ onPress }: { onPress: () => void }) => (
  <PressableOpacityV2 onPress={onPress} style={styles.read}>
    <VelorIcon.ChevronUp width={16} height={16} fill="white" />
    <VelorText.Overline color="text.onMedia">Read Full Article</VelorText.Overline>
  </PressableOpacityV2>
);

/** Full-screen video, with its article in a drawer. */
export const VideoView = () => {
  const content = useUniversalContentContext();
  const [kept, remember] = useContentMemory();
  // Has three states: undefined means never opened, true open and false closed by hand. Only
  // undefined lets the article open by itself, so a dismissed article stays closed, also after
  // coming back.
  const [isArticleShown, setArticleShown] = useState(kept.isArticleShown);
  const saveState = useEffectEvent(() => remember({ isArticleShown }));
  // The empty list makes the cleanup run on unmount only, and the effect event gives it the latest
  // value rather than that of the first render. The scroll position is saved separately, through
  // onLeave of the drawer.
  useEffect(() => () => saveState(), []);
  // Goes from waiting to playing at the first onPlay and never back, so pausing doesn't restart
  // the delay.
  const [film, setFilm] = useState<keyof typeof articleDelay>('waiting');
  const opensByItself = isArticleShown === undefined && content?.showArticleDrawerOnInitialOpen;
  // A change of film clears the running timer and starts a new one in full. If playing begins 3
  // seconds after mounting, the 5000 ms timer is dropped and the article opens at about 4 seconds;
  // if it never begins, at 5. A press on the button sets isArticleShown, which clears the timer as
  // well.
  useEffect(() => {
    if (!opensByItself) return undefined;
    const timer = setTimeout(() => setArticleShown(true), articleDelay[film]);
    return () => clearTimeout(timer);
  }, [opensByItself, film]);
  useSyncStatusBarOnNavigationFocus(useNavigationFocus(), 'dark');
  // The counterpart of the drawer's own useInert: the film is off while the article is shown, and
  // the drawer is off while it isn't, so only one of them can be used at a time.
  const inert = useInert(isArticleShown ?? false);
  if (content?.contentType !== 'video') return null;
  const { title, videoUrl, body, onSharePress } = content;
  return (
    <View style={styles.screen}>
      <View {...inert} style={styles.film}>
        <ScreenReaderHeading text={title || 'Film'} />
        <VelorBackground.Custom
          showContent
          Background={
            <ControlledVideo videoUrl={videoUrl ?? ''} onPlay={() => setFilm('playing')}>
              {(body?.markdown || body?.richText) && <ReadFullArticle onPress={() => setArticleShown(true)} />}
            </ControlledVideo>
          }
        >
          <FadeInContainer show={!isArticleShown}>
            <Header onSharePress={onSharePress} />
          </FadeInContainer>
        </VelorBackground.Custom>
      </View>
      <ArticleDrawer
        show={isArticleShown ?? false}
        onDismiss={() => setArticleShown(false)}
        keptScroll={{ from: kept.scrolled, onLeave: (place) => remember({ scrolled: place }) }}
      >
        <View style={styles.article}>
          <ArticleHeader />
          <ArticleBody />
        </View>
        <ArticleFooter />
      </ArticleDrawer>
    </View>
  );
};

/**
 * The hidden overflow of the screen clips the closed drawer, which is mounted but moved below the
 * edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  film: { flex: 1 },
  header: { paddingTop: 20, paddingHorizontal: 20 },
  read: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44, marginTop: 8 },
  article: { paddingVertical: 48, paddingHorizontal: 20 },
});
