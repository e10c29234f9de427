import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { ScreenContext } from '../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../navigation/router/navigator';
import type { Chapter, ScenePage } from './MagicMoment/chapters';
import { CHAPTERS } from './MagicMoment/chapters';
import { MagicMomentChecklist } from './MagicMoment/MagicMomentChecklist';
import { ChapterScene } from './MagicMoment/scene/ChapterScene';
import { MagicMomentContext } from './shared/chapters';
import { PlayButtonChip } from './shared/PlayButtonChip';
import { ControlledVideo } from './shared/players/ControlledVideo';
import { RestartButton } from './shared/players/controls';
import { TitledVideo } from './shared/players/TitledVideo';
import { VideoBanner } from './shared/VideoBanner';

const ignore = () => {};
const film = '/pictures/films/gallery.m3u8';

const page: ScreenNavigation = {
  state: { key: 'gallery', routeName: 'Gallery' },
  getParam: () => undefined,
  setParams: ignore,
  goBack: ignore,
  allowSwipeBack: ignore,
  isFocused: () => true,
  addListener: () => ignore,
};

/** Players need a screen context. */
const Frame = ({ height = 350, children }: PropsWithChildren<{ height?: number }>) => (
  <ScreenContext value={page}>
    <View style={{ height, marginHorizontal: -20 }}>{children}</View>
  </ScreenContext>
);

const Chip = ({ onPress }: { onPress: () => void }) => (
  <PlayButtonChip mediaButtonLabel="Learn More" onPress={onPress} />
);

const Banner = () => (
  <Frame height={390}>
    <VideoBanner videoUrl={film} playButtonChip={Chip} onExit={ignore} />
  </Frame>
);

const Titled = () => (
  <Frame>
    <TitledVideo videoUrl={film} autoPlay={false} title="Why we invest for the long run" />
  </Frame>
);

const Controlled = () => (
  <Frame>
    <ControlledVideo videoUrl={film} autoPlay={false}>
      <View style={{ alignItems: 'flex-end' }}>
        <RestartButton onPress={ignore} />
      </View>
    </ControlledVideo>
  </Frame>
);

const inMode = (mode: ScenePage['video']['mode']) => () => {
  const [first] = CHAPTERS.welcome.pages as ScenePage[];
  const item: ScenePage = {
    ...first!,
    video: {
      videoUrl: film,
      assetUrl: first!.video.videoUrl,
      mode,
      annotations: ['We look after your money.', 'You can see where it is at any time.'],
    },
    Component: () => <VelorText.Heading2>What stands beside the film</VelorText.Heading2>,
    sceneProps: { centerImage: true },
  };
  return (
    <Frame height={844}>
      <ChapterScene
        item={item}
        index={0}
        pages={CHAPTERS.welcome.pages}
        onBackPress={ignore}
        onForwardPress={ignore}
        onExitPress={ignore}
        onSharePress={ignore}
      />
    </Frame>
  );
};

const states: Record<string, 'completed' | 'in-progress' | 'locked'> = {
  welcome: 'completed',
  'personalized-portfolio': 'in-progress',
  'insights-deep-dive': 'locked',
};

const selectChapter = (chapterId: string) => ({
  ...(CHAPTERS as Record<string, Chapter>)[chapterId]!,
  progress: { status: states[chapterId]!, lastViewedIndex: 0, complete: false },
  initialIndex: 0,
});

const Checklist = () => (
  <MagicMomentContext
    value={{
      selectChapter,
      selectCurrentChapter: () => null,
      loadChapter: ignore,
      updateChapterProgress: ignore,
      saveProgressToStorage: async () => {},
      setTourComplete: ignore,
      unlockChapter: ignore,
      completeChapter: ignore,
      showChecklistModule: true,
    }}
  >
    <MagicMomentChecklist />
  </MagicMomentContext>
);

export const examples = {
  Banner,
  Titled,
  Controlled,
  SceneFull: inMode('full'),
  ScenePip: inMode('pip'),
  ScenePipWithAsset: inMode('pip-with-asset'),
  ScenePipWithComponent: inMode('pip-with-component'),
  Checklist,
};
