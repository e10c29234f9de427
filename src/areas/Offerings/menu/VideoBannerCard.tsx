/*
 * Draws a tappable row with a thumbnail, texts and a duration, and opens the full-screen video
 * through the store on a tap. The parent hands over a masked fragment, which is unmasked here.
 * Without a video URL nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { ContentImage } from '../../../design/server/ContentImage';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { VEIL } from './colors.data';

const OfferingScreenData_VideoBannerConfig = graphql(`
  fragment OfferingScreenData_VideoBannerConfig on VideoBannerConfig {
    videoUrl
    videoThumbnailUrl
    videoTitle
    videoDescription
    videoDurationDisplay
  }
`);

export type VideoConfig = FragmentType<typeof OfferingScreenData_VideoBannerConfig>;

/** Card that opens a video about the offering. */
export const VideoBannerCard = ({ videoConfig }: { videoConfig: VideoConfig }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const { videoUrl, videoThumbnailUrl, videoTitle, videoDescription, videoDurationDisplay } = getFragmentData(
    OfferingScreenData_VideoBannerConfig,
    videoConfig,
  );
  // The URL is the one field the card can't do without, since a tap passes it on. The hooks stand
  // above this return so that they run in the same order with or without a URL.
  if (!videoUrl) return null;
  const play = () => {
    // The tracking promise isn't awaited, so navigation doesn't wait for analytics.
    void trackEvent('video-banner--tap', { entry_point: 'ManagedStocksScreen' });
    dispatch(goto('FullScreenVideo', { videoUrl }));
  };
  return (
    <PressableOpacityV2 role="button" onPress={play} style={styles.card}>
      <ContentImage source={{ uri: videoThumbnailUrl }} style={styles.thumbnail} />
      <View style={styles.texts}>
        <VelorText.SubtitleTwo numberOfLines={3}>{videoTitle}</VelorText.SubtitleTwo>
        <VelorText.Caption numberOfLines={1}>{videoDescription}</VelorText.Caption>
      </View>
      <VelorText.Caption style={styles.time}>{videoDurationDisplay}</VelorText.Caption>
      <VelorIcon.PlayCircle width={32} height={32} fill="white" />
    </PressableOpacityV2>
  );
};

/**
 * Fixed parts take 150 points of the width: 32 padding, 54 thumbnail, 24 text margins, 8 beside
 * the duration and 32 for the icon. The texts get the rest, less the duration.
 */
const styles = StyleSheet.create({
  card: {
    height: 91,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: VEIL,
  },
  thumbnail: { width: 54, height: 54, borderRadius: 8 },
  texts: { flex: 1, marginHorizontal: 12 },
  time: { marginRight: 8, fontVariant: ['tabular-nums'] },
});
