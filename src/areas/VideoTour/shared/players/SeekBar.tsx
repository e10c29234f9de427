import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';

import { VelorText } from '../../../../design/foundations/text/Text';
import { Adjustable } from '../../../../design/widgets/basics/Adjustable';
import type { FilmPlayer } from '../../../../platform/Film.types';
import type { SmartVideoUpdate } from '../streams/smartVideo';
import { useSmartVideoSeeking } from '../streams/useSmartVideoSeeking';
import { filmColors } from './colors.data';
import { getMMSSFromMillis } from './getMMSSFromMillis';
import { noBrowserScroll, useSlide } from './useSlide';

const KEY_STEP = 5000;

type SeekBarProps = {
  playbackInstance: RefObject<FilmPlayer | null>;
  state$: Observable<SmartVideoUpdate>;
  onSeeked: () => void;
  hideSeekSlider: boolean;
  hideTimer: boolean;
};

/** Seek bar with the remaining time. A separate component, because it re-renders on each status update. */
export const SeekBar = ({ playbackInstance, state$, onSeeked, hideSeekSlider, hideTimer }: SeekBarProps) => {
  const seeking = useSmartVideoSeeking(playbackInstance, state$, onSeeked);
  const { playbackDuration, onSeekSliderSlidingComplete } = seeking;
  const slide = useSlide({
    onMove: (fraction) => void seeking.onSeekSliderValueChange(fraction),
    onEnd: (fraction) => void onSeekSliderSlidingComplete(fraction),
  });
  const position = seeking.getSeekSliderPosition();
  const playedMillis = Math.round(position * playbackDuration);
  const played = `${position * 100}%` as const;
  return (
    <>
      <Adjustable
        name="Position"
        value={playedMillis}
        text={`${getMMSSFromMillis(playedMillis)} of ${getMMSSFromMillis(playbackDuration)}`}
        min={0}
        max={playbackDuration}
        step={KEY_STEP}
        onChange={(millis) => void onSeekSliderSlidingComplete(millis / playbackDuration)}
        style={[styles.cell, hideSeekSlider && styles.hidden]}
      >
        <View {...slide} style={[styles.bar, noBrowserScroll]}>
          <View style={styles.track}>
            <View style={[styles.played, { width: played }]} />
          </View>
          <View style={styles.thumbRange}>
            <View style={[styles.thumb, { left: played }]} />
          </View>
        </View>
      </Adjustable>
      <VelorText.Caption color="text.onMedia" style={[styles.time, hideTimer && styles.hidden]}>
        {getMMSSFromMillis(playbackDuration - playedMillis)}
      </VelorText.Caption>
    </>
  );
};

const THUMB_SIZE = 14;

const styles = StyleSheet.create({
  cell: { flex: 1, marginHorizontal: 10 },
  bar: { height: 36, justifyContent: 'center' },
  track: { height: 2, borderRadius: 1, backgroundColor: filmColors.track, pointerEvents: 'none' },
  played: { height: 2, borderRadius: 1, backgroundColor: filmColors.mark },
  // Keeps the thumb inside the bar at both ends.
  thumbRange: { position: 'absolute', left: 0, right: THUMB_SIZE, pointerEvents: 'none' },
  thumb: { width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: THUMB_SIZE / 2, backgroundColor: filmColors.mark },
  time: { minWidth: 38, textAlign: 'right', fontVariant: ['tabular-nums'] },
  hidden: { opacity: 0 },
});
