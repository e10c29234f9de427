import { memo, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { touchOnly } from '../../../../design/foundations/layout/Pressable';
import { touches } from '../../../../design/foundations/layout/touches';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { Film } from '../../../../platform/Film';
import type { FilmPlayer, FilmProps, FilmStatus } from '../../../../platform/Film.types';
import type { VideoUIState } from '../videoStatus';
import { filmColors } from './colors.data';

type VideoProps = Pick<FilmProps, 'isMuted' | 'isLooping' | 'resizeMode' | 'progressUpdateIntervalMillis'> & {
  source?: { uri?: string };
  videoRef?: Ref<FilmPlayer>;
  uiState?: VideoUIState;
  onPlaybackStatusUpdate?: (status: FilmStatus) => void;
  name?: string;
  onVideoPress?: (name?: string) => void;
  /** Accessibility label for a press on the video. Without it, screen readers and keyboards only use the controls. */
  pressLabel?: string;
  children?: ReactNode;
};

const isSeen = (uiState?: VideoUIState) => uiState === 'Playing' || uiState === 'Buffering' || uiState === 'Paused';

/** Player without own state: fills its parent, which handles the status updates and sets `uiState`. */
export const VideoV2 = memo(
  ({
    source,
    videoRef,
    uiState,
    onPlaybackStatusUpdate,
    name,
    onVideoPress,
    pressLabel,
    children,
    ...film
  }: VideoProps) => (
    <View style={[StyleSheet.absoluteFill, styles.backdrop]}>
      <Film {...film} ref={videoRef} url={source?.uri} onStatus={onPlaybackStatusUpdate} />
      {onVideoPress && (
        <Pressable
          {...(pressLabel ? { role: 'button', accessibilityLabel: pressLabel } : touchOnly)}
          onPress={() => onVideoPress(name)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[StyleSheet.absoluteFill, touches.none, !isSeen(uiState) && styles.cover]}>
        {(uiState === 'Loading' || uiState === 'Buffering') && <Spinner flex={1} color={filmColors.mark} />}
      </View>
      {children}
    </View>
  ),
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: filmColors.backdrop, overflow: 'hidden' },
  cover: { backgroundColor: filmColors.cover },
});
