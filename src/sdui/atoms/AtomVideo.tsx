/*
 * Shows a video in a rounded square, paused until someone taps, with a labelled play button that
 * also reports its tap.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ControlledVideo, PlayButtonChip, useContentInteractionContextTrackTap } from './ports';
import type { AtomProps } from './types';

export const AtomVideo = ({ section: { videoUrl, playText } }: AtomProps<'AtomVideo'>) => {
  const trackTap = useContentInteractionContextTrackTap();
  // The player receives a component, not an element. A new function on each render would be a new
  // component type to React, which would remount the button.
  const PlayButton = useMemo(
    () =>
      ({ onPress }: { onPress: () => void }) => (
        <PlayButtonChip
          onPress={onPress}
          mediaButtonLabel={playText || 'Watch'}
          onTapTrack={() => trackTap('play_button_chip')}
        />
      ),
    [playText, trackTap],
  );
  return (
    <View style={styles.frame}>
      <ControlledVideo
        videoUrl={videoUrl ?? ''}
        autoPlay={false}
        clickAnywhereToPlayPause
        initialPlayButton={PlayButton}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 1, borderRadius: 8, overflow: 'hidden' },
});
