import { useVideoPlayer, type VideoSource, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useReducedMotion } from './reducedMotion';

type LoopingVideoProps = { source: VideoSource; onBeginPlaying?: () => void; isPaused?: boolean };

/** A video without sound and controls that fills its parent and begins again when it ends. For less motion it stands still. */
export const LoopingVideo = ({ source, onBeginPlaying, isPaused = false }: LoopingVideoProps) => {
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
  });
  const isStill = useReducedMotion() || isPaused;
  useEffect(() => {
    if (isStill) {
      player.pause();
      return undefined;
    }
    // What people prefer is known a moment later, and the browser reports a start that is broken off.
    const timer = setTimeout(() => player.play());
    return () => clearTimeout(timer);
  }, [player, isStill]);
  useEffect(() => {
    if (!onBeginPlaying) return undefined;
    const subscription = player.addListener('playingChange', ({ isPlaying }) => {
      if (!isPlaying) return;
      subscription.remove();
      onBeginPlaying();
    });
    return () => subscription.remove();
  }, [player, onBeginPlaying]);
  return <VideoView player={player} nativeControls={false} playsInline contentFit="cover" style={styles.video} />;
};

// The browser keeps a video at its own size, whatever its edges are tied to.
const styles = StyleSheet.create({ video: { position: 'absolute', width: '100%', height: '100%' } });
