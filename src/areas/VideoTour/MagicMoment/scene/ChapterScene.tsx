import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useSyncStatusBarOnMount } from '../../../../design/foundations/theme/statusBar';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { LoadingSlide } from '../../../../design/widgets/loading/LoadingSlide';
import { Film } from '../../../../platform/Film';
import type { ScenePage, TourPage } from '../chapters';
import { AnnotationContainer } from './AnnotationContainer';
import { SceneHeader } from './SceneHeader';
import { SyncedProgressBar } from './SyncedProgressBar';

type Move = (isAutomatic: boolean) => void;

type ChapterSceneProps = {
  item: ScenePage;
  index: number;
  pages: TourPage[];
  onBackPress: Move;
  onForwardPress: Move;
  onExitPress: () => void;
  onSharePress: () => void;
  /** Goes on when the video has ended. */
  autoProgress?: boolean;
};

/** One video of the tour over the whole page. It is left once, however often one presses. */
export const ChapterScene = ({
  item,
  index,
  pages,
  onBackPress,
  onForwardPress,
  onExitPress,
  onSharePress,
  autoProgress = false,
}: ChapterSceneProps) => {
  useSyncStatusBarOnMount('dark');
  const [isPlayable, setIsPlayable] = useState(false);
  const [isPaused, setIsPaused] = useState(false);
  const [percent, setPercent] = useState(0);
  const hasMoved = useRef(false);
  const once = (move: Move, isAutomatic: boolean) => () => {
    if (hasMoved.current) return;
    hasMoved.current = true;
    move(isAutomatic);
  };
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <Film
          url={item.video.videoUrl}
          isPlaying={isPlayable && !isPaused}
          onPlayable={() => setIsPlayable(true)}
          onProgress={setPercent}
          onEnd={() => autoProgress && once(onForwardPress, true)()}
        />
        <Pressable
          role="button"
          accessibilityLabel={isPaused ? 'Play' : 'Pause'}
          onPress={() => setIsPaused(!isPaused)}
          style={StyleSheet.absoluteFill}
        />
        {!isPlayable && <LoadingSlide />}
      </View>
      <AnnotationContainer>
        <Row style={styles.controls}>
          <Buttons.CircleArrow
            active
            size={40}
            direction="backward"
            backgroundColorSetting="MagicMoment.button.alternate.background"
            iconColorSetting="MagicMoment.scene.arrowBackward.icon"
            onPress={once(onBackPress, false)}
          />
          <View style={styles.progress}>
            <SyncedProgressBar percent={percent} indeterminate={!isPlayable} />
            <VelorText.Caption style={styles.count}>{`${index + 1} / ${pages.length}`}</VelorText.Caption>
          </View>
          <Buttons.CircleArrow
            active
            size={40}
            backgroundColorSetting="MagicMoment.button.background"
            iconColorSetting="MagicMoment.scene.arrowForward.icon"
            onPress={once(onForwardPress, false)}
          />
        </Row>
      </AnnotationContainer>
      <SceneHeader onExitPress={onExitPress} onSharePress={onSharePress} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  controls: { gap: 12 },
  progress: { flex: 1 },
  count: { position: 'absolute', top: 10, right: 0 },
});
