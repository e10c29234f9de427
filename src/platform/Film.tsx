import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

export type FilmHandle = {
  /** Goes to that moment, in seconds. */
  seekTo: (seconds: number) => void;
};

type FilmProps = {
  url: string;
  isPlaying: boolean;
  /** Begins again when it ends. */
  isLooping?: boolean;
  isMuted?: boolean;
  onPlayable: () => void;
  /** The part that has been played, from 0 to 1, and how many seconds the whole has. */
  onProgress: (part: number, duration: number) => void;
  onEnd?: () => void;
  onError?: (message?: string) => void;
  ref?: Ref<FilmHandle>;
};

const ignore = () => {};

/** A video with sound unless it is muted, with its captions if it has any, and without controls. It fills its parent. */
export const Film = ({
  url,
  isPlaying,
  isLooping = false,
  isMuted = false,
  onPlayable,
  onProgress,
  onEnd = ignore,
  onError,
  ref,
}: FilmProps) => {
  const player = useVideoPlayer(url, (created) => {
    created.loop = isLooping;
    created.muted = isMuted;
    created.timeUpdateEventInterval = 0.25;
    created.addListener('availableSubtitleTracksChange', ({ availableSubtitleTracks: [captions] }) => {
      created.subtitleTrack = captions ?? null;
    });
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'readyToPlay') onPlayable();
    if (status === 'error') onError?.(error?.message);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (player.duration > 0) onProgress(Math.min(currentTime / player.duration, 1), player.duration);
  });
  useEventListener(player, 'playToEnd', onEnd);
  useImperativeHandle(
    ref,
    () => ({
      seekTo: (seconds) => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  return <VideoView player={player} nativeControls={false} playsInline contentFit="cover" style={styles.video} />;
};

// The browser keeps a video at its own size, whatever its edges are tied to.
const styles = StyleSheet.create({ video: { position: 'absolute', width: '100%', height: '100%' } });
