import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Properties } from '../../../../core/analytics/AnalyticsClient';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { logFailure } from '../../../../core/store/logFailure';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useSmartVideo } from '../streams/smartVideo';
import { useSmartVideoControls } from '../streams/useSmartVideoControls';
import { PauseButton, PlayButton } from './controls';
import { VideoFooter } from './VideoFooter';
import { VideoV2 } from './VideoV2';

type TitledVideoProps = {
  videoUrl?: string;
  autoPlay?: boolean;
  clickAnywhereToPlayPause?: boolean;
  title: string;
  analyticsProperties?: Properties;
  children?: ReactNode;
};

/** Video with its title at the bottom. */
export const TitledVideo = ({
  videoUrl,
  autoPlay = true,
  clickAnywhereToPlayPause = false,
  title,
  analyticsProperties,
  children,
}: TitledVideoProps) => {
  const trackEvent = useTrackEvent();
  const { ref, isMinimumPlayable$, handlePlaybackStatusUpdate } = useSmartVideo();
  const { uiState, ...controls } = useSmartVideoControls({
    playbackInstance: ref,
    onPlayable$: isMinimumPlayable$,
    autoPlay,
  });
  const source = useMemo(() => ({ uri: videoUrl }), [videoUrl]);
  const play = () => {
    void trackEvent('clicked-play-video', { videoUrl, ...analyticsProperties });
    void logFailure(controls.play());
  };
  const pause = () => void logFailure(controls.pause());
  const toggle = () => {
    if (uiState === 'Paused') play();
    else if (uiState !== 'Loading') pause();
  };
  return (
    <VideoV2
      videoRef={ref}
      source={source}
      uiState={uiState}
      onPlaybackStatusUpdate={handlePlaybackStatusUpdate}
      onVideoPress={clickAnywhereToPlayPause ? toggle : undefined}
    >
      {uiState !== 'Loading' && (
        <VideoFooter>
          <Row style={styles.row}>
            <View style={styles.title}>
              <VelorText.SubtitleOne color="text.onMedia">{title}</VelorText.SubtitleOne>
            </View>
            {uiState === 'Paused' ? <PlayButton size={24} onPress={play} /> : <PauseButton size={24} onPress={pause} />}
          </Row>
          {children}
        </VideoFooter>
      )}
    </VideoV2>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 12 },
  title: { flex: 1, minHeight: 32, justifyContent: 'flex-end' },
});
