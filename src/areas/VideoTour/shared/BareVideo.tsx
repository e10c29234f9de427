import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingSlide } from '../../../design/widgets/loading/LoadingSlide';
import { Film } from '../../../platform/Film';
import type { VideoUIState } from './useVideoControls';

type BareVideoProps = Omit<ComponentProps<typeof Film>, 'isPlaying'> & { uiState: VideoUIState };

/** A video that fills its parent, behind a dark cover until there is something to see. */
export const BareVideo = ({ uiState, ...film }: BareVideoProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Film {...film} isPlaying={uiState === 'Playing'} />
    {uiState === 'Loading' && (
      <View style={StyleSheet.absoluteFill}>
        <LoadingSlide />
      </View>
    )}
  </View>
);
