/*
 * Shows the end of a chapter: a blurred picture with a checkmark above, and a panel below that
 * names the next chapter and starts it. The measured height of the panel goes back into
 * SceneContentContainer, so the picture fills what the panel leaves. The header is positioned
 * absolutely and comes last, which keeps its buttons above the picture. Presses go straight to the
 * callbacks, and the page does no navigation of its own.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { getPublicAWSUrl } from '../../../../core/rest/contentUrls';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { ContentImage } from '../../../../design/server/ContentImage';
import { AnnotationContainer, TextContainer } from '../scene/AnnotationContainer';
import { SceneContentContainer } from '../scene/SceneContentContainer';
import { SceneHeader } from '../scene/SceneHeader';
import { useWhenSeen } from './useWhenSeen';

/**
 * Built once for the module, so the image source stays the same object when the page renders again
 * after the panel is measured.
 */
const picture = { uri: getPublicAWSUrl('home-v2/crash-courses/chapter_complete_bg.jpg') };

/**
 * As a component of its own, this calls the colour hook below the DarkProvider. The same call in
 * the body of ChapterComplete would run above that provider.
 */
const ChapterCompleteButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableOpacityV2
    onPress={onPress}
    style={[styles.button, { backgroundColor: useColorSetting_DEPRECATED('MagicMoment.scene.primary') }]}
  >
    <VelorText.Button color="text.onMedia">{text}</VelorText.Button>
    <VelorIcon.ChevronRight width={12} height={12} fill="white" />
  </PressableOpacityV2>
);

type ChapterCompleteProps = {
  /** Called once when the page is first visible. */
  onMount: () => void;
  nextTitle: string;
  /**
   * The page knows the next chapter only by its title, so the caller must make this open the
   * chapter that nextTitle names.
   */
  onContinue: () => void;
  onExit: () => void;
  onShare: () => void;
};

/** Last page of a chapter, which offers the next one. */
export const ChapterComplete = ({ onMount, nextTitle, onContinue, onExit, onShare }: ChapterCompleteProps) => {
  // Relies on navigation focus, so a page that is covered when it mounts is not reported yet.
  useWhenSeen(onMount);
  // The height is known only after the first layout, which causes another render. With a window of
  // 800 and a panel of 200, the picture area then becomes 600 high.
  const [{ height: panelHeight }, measurePanel] = useOnLayoutMeasurements();
  return (
    <ThemeContext.DarkProvider>
      <SceneContentContainer heightOffset={panelHeight}>
        <ContentImage source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <BlurView tint="dark" intensity={75} style={styles.done}>
          <VelorIcon.CheckmarkCircle width={40} height={40} fill="white" />
          <VelorText.Heading3>Chapter Complete</VelorText.Heading3>
        </BlurView>
      </SceneContentContainer>
      <AnnotationContainer onLayout={measurePanel}>
        <TextContainer>
          <VelorText.Overline>Next Chapter</VelorText.Overline>
          <Row.SpaceBetween style={styles.next}>
            <VelorText.SubtitleOne style={styles.title}>{nextTitle}</VelorText.SubtitleOne>
            <ChapterCompleteButton text="Start" onPress={onContinue} />
          </Row.SpaceBetween>
        </TextContainer>
      </AnnotationContainer>
      <SceneHeader onExitPress={onExit} onSharePress={onShare} />
    </ThemeContext.DarkProvider>
  );
};

/**
 * The title takes the width that the button leaves, so a long chapter name wraps instead of
 * pushing the button out of the row.
 */
const styles = StyleSheet.create({
  done: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  next: { alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, height: 40, borderRadius: 4 },
});
