import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

type FilmProps = {
  url: string;
  isPlaying: boolean;
  onPlayable: () => void;
  /** The part that has been played, from 0 to 1. */
  onProgress: (part: number) => void;
  onEnd: () => void;
};

/** A video with sound, with its captions if it has any, and without controls. It fills its parent. */
export const Film = ({ url, isPlaying, onPlayable, onProgress, onEnd }: FilmProps) => {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.addListener('availableSubtitleTracksChange', ({ availableSubtitleTracks: [captions] }) => {
      created.subtitleTrack = captions ?? null;
    });
  });
  useEventListener(player, 'statusChange', ({ status }) => status === 'readyToPlay' && onPlayable());
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (player.duration > 0) onProgress(Math.min(currentTime / player.duration, 1));
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  return <VideoView player={player} nativeControls={false} playsInline contentFit="cover" style={styles.video} />;
};

// The browser keeps a video at its own size, whatever its edges are tied to.
const styles = StyleSheet.create({ video: { position: 'absolute', width: '100%', height: '100%' } });
