import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { logFailure } from '../../../core/store/logFailure';
import { DynamicIcons } from '../../../design/foundations/icons/DynamicIcons';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { usePictureHeight } from '../../../design/foundations/layout/usePictureHeight';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useLightOrDark } from '../../../design/foundations/theme/colors';
import { ContentImage } from '../../../design/server/ContentImage';
import { useNavigationFocus } from '../../../navigation/hooks';
import { VideoV2 } from '../../VideoTour/shared/players/VideoV2';
import { useSmartVideo } from '../../VideoTour/shared/streams/smartVideo';
import { useSmartVideoControls } from '../../VideoTour/shared/streams/useSmartVideoControls';
import { SKIP_MILLIS, useSmartVideoSeeking } from '../../VideoTour/shared/streams/useSmartVideoSeeking';
import { clippyColors } from './clippy.data';

const HEIGHT = 60;

type Glyph = ComponentType<{ width: number; height: number; color: string }>;

type ControlProps = { label: string; icon: Glyph; onPress: () => void; isDimmed?: boolean; isFilled?: boolean };

const Control = ({ label, icon: Icon, onPress, isDimmed, isFilled }: ControlProps) => {
  const color = useColor('icon.primary');
  return (
    <PressableOpacityV2
      accessibilityLabel={label}
      onPress={onPress}
      activeOpacity={isDimmed ? 0.3 : 1}
      style={[styles.control, isFilled && styles.filled]}
    >
      <Icon width={24} height={24} color={isFilled ? 'black' : color} />
    </PressableOpacityV2>
  );
};

const PlayBadge = () => (
  <View style={[styles.playBadge, { backgroundColor: useColor('icon.primary') }]}>
    <DynamicIcons.ClippyPlay width={12} height={12} color={useColor('surface.background')} />
  </View>
);

type ClippyEntrypointProps = {
  clippyId?: string | null;
  videoUrl: string;
  thumbnailUrl: string;
  text?: string | null;
  /** Space below the card, in points. */
  vSpacing?: number;
  onPressClose?: () => void;
};

/** Card that plays a short video about the page. */
export const ClippyEntrypoint = ({
  clippyId,
  videoUrl,
  thumbnailUrl,
  text = 'Want guidance?',
  vSpacing = 20,
  onPressClose,
}: ClippyEntrypointProps) => {
  const trackEvent = useTrackEvent();
  const track = (name: string) => void trackEvent(`clippy--${name}`, { clippyId });
  const [isVideoShown, setVideoShown] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  const { ref, state$, isMinimumPlayable$, handlePlaybackStatusUpdate } = useSmartVideo();
  const { uiState, play, pause } = useSmartVideoControls({ playbackInstance: ref, onPlayable$: isMinimumPlayable$ });
  const { playbackPosition, remainingMillis, forward, backward } = useSmartVideoSeeking(ref, state$);
  const isPlaying = uiState === 'Playing';
  const canSkip = remainingMillis > SKIP_MILLIS;

  // Silent while another page covers this one.
  const isInFront = useNavigationFocus();
  const pauseCovered = useEffectEvent(() => void logFailure(pause()));
  useEffect(() => {
    if (!isInFront && isPlaying) pauseCovered();
  }, [isInFront, isPlaying]);

  const videoHeight = usePictureHeight(useWindowDimensions().width - 2 * vSpacing);
  const backgroundColor = useLightOrDark(useColor('surface.background'), useColor('states.placeholder'));
  const open = () => {
    setVideoShown(true);
    setExpanded(true);
    track('pressed-initial-play');
  };
  const toggleExpanded = () => {
    setExpanded(!isExpanded);
    track('toggle-expanded');
  };
  const skip = (isAllowed: boolean, name: string, seek: () => Promise<void>) => () => {
    if (!isAllowed) return;
    void seek();
    track(`pressed-${name}`);
  };
  const toggle = () => {
    void logFailure(isPlaying ? pause() : play());
    track(isPlaying ? 'pressed-pause' : 'pressed-play');
  };
  const close = () => {
    onPressClose?.();
    track('pressed-close');
  };

  return (
    <View style={styles.holder}>
      <View style={[styles.card, { bottom: vSpacing, backgroundColor }]}>
        {isExpanded && <View style={{ height: videoHeight }} />}
        <View style={styles.row}>
          {isVideoShown ? (
            <>
              <View style={styles.square} />
              <View style={styles.controls}>
                <Control
                  label="Ten seconds back"
                  icon={DynamicIcons.ClippyBackward}
                  isDimmed={playbackPosition <= 0}
                  onPress={skip(isPlaying, 'backward', backward)}
                />
                <Control
                  label={isPlaying ? 'Pause' : 'Play'}
                  icon={isPlaying ? DynamicIcons.ClippyPause : DynamicIcons.ClippyPlay}
                  isFilled
                  onPress={toggle}
                />
                <Control
                  label="Ten seconds forward"
                  icon={DynamicIcons.ClippyForward}
                  isDimmed={!canSkip}
                  onPress={skip(isPlaying && canSkip, 'forward', forward)}
                />
              </View>
            </>
          ) : (
            <>
              <PressableOpacityV2 onPress={open} style={styles.invitation}>
                <ContentImage source={{ uri: thumbnailUrl }} resizeMode="cover" style={styles.square} />
                <VelorText.SubtitleTwo numberOfLines={2} style={styles.text}>
                  {text}
                </VelorText.SubtitleTwo>
              </PressableOpacityV2>
              <PressableOpacityV2
                accessibilityLabel="Play here"
                hitSlop={12}
                onPress={() => setVideoShown(true)}
                style={styles.play}
              >
                <PlayBadge />
              </PressableOpacityV2>
            </>
          )}
          <PressableOpacityV2 accessibilityLabel="Close" onPress={close} style={[styles.square, styles.centred]}>
            <VelorIcon.Close width={20} height={20} colorSetting="icon.tertiary" />
          </PressableOpacityV2>
        </View>
        {isVideoShown && (
          // One element for both sizes, so that the video keeps playing.
          <PressableOpacityV2
            accessibilityLabel={isExpanded ? 'Make the video smaller' : 'Make the video larger'}
            onPress={toggleExpanded}
            pressedOpacity={1}
            style={isExpanded ? [styles.film, { height: videoHeight }] : [styles.film, styles.square]}
          >
            <VideoV2
              videoRef={ref}
              source={{ uri: videoUrl }}
              uiState={uiState}
              isLooping
              onPlaybackStatusUpdate={handlePlaybackStatusUpdate}
            />
            {isExpanded && (
              <View style={styles.badge}>
                <VelorIcon.ChevronDown width={14} colorSetting="text.onMedia" />
              </View>
            )}
          </PressableOpacityV2>
        )}
      </View>
    </View>
  );
};

/** Extra space at the end of a list, so that the card does not cover the last section. */
export const ClippyEntrypointClearance = ({ vSpacing = 20 }: { vSpacing?: number }) => (
  <View style={{ height: HEIGHT + vSpacing, backgroundColor: useColor('surface.background') }} />
);

const round = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const;

const styles = StyleSheet.create({
  holder: { height: 0, pointerEvents: 'box-none' },
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderRadius: 8,
    overflow: 'hidden',
    boxShadow: '1px 1px 10px rgba(0, 0, 0, 0.2)',
  },
  row: { flexDirection: 'row', height: HEIGHT },
  square: { width: HEIGHT, height: HEIGHT, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  invitation: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  play: { position: 'absolute', left: HEIGHT - 22, top: HEIGHT - 22 },
  playBadge: round(20),
  controls: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  control: round(40),
  filled: { backgroundColor: clippyColors.playDisc },
  film: { position: 'absolute', top: 0, left: 0, right: 0 },
  badge: { ...round(30), position: 'absolute', top: 10, right: 10, backgroundColor: clippyColors.overVideo },
});
