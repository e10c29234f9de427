import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackTap } from '../../../core/analytics/contentTracking';
import { usePictureHeight } from '../../../design/foundations/layout/usePictureHeight';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { NavHeader } from '../../../design/widgets/page/NavHeader';
import { ControlledVideo, type ControlledVideoProps } from './players/ControlledVideo';

type VideoBannerProps = {
  videoUrl?: string;
  autoplay?: boolean;
  clickAnywhereToPlayPause?: boolean;
  playButtonChip?: ControlledVideoProps['initialPlayButton'];
  onExit: () => void;
  entryPoint?: string;
  contentId?: string;
};

/** Square video at the top of a page, with a close button for the page. */
export const VideoBanner = ({
  videoUrl = '',
  autoplay = false,
  clickAnywhereToPlayPause = true,
  playButtonChip,
  onExit,
  entryPoint,
  contentId,
}: VideoBannerProps) => {
  const height = usePictureHeight(useWindowDimensions().width);
  const trackTap = useTrackTap({
    entryPoint,
    componentId: 'video_banner',
    velorOrganization: 'Velor',
    universalContentId: contentId,
  });
  const close = () => {
    trackTap();
    onExit();
  };
  return (
    <View style={[styles.film, { height }]}>
      <VelorBackground.Custom
        showContent
        Background={
          <ControlledVideo
            videoUrl={videoUrl}
            autoPlay={autoplay}
            clickAnywhereToPlayPause={clickAnywhereToPlayPause}
            initialPlayButton={playButtonChip}
          />
        }
      >
        <VelorPadded useFlex={false}>
          <NavHeader HeaderLeft={<NavHeader.CloseButton onPress={close} />} />
        </VelorPadded>
      </VelorBackground.Custom>
    </View>
  );
};

const styles = StyleSheet.create({ film: { width: '100%', overflow: 'hidden' } });
