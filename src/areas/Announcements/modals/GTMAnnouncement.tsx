import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackTap } from '../../../core/analytics/contentTracking';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { PlayButtonChip } from '../../VideoTour/shared/PlayButtonChip';
import { VideoBanner } from '../../VideoTour/shared/VideoBanner';
import { useContentOnHome } from '../shared/contentOnHome';
import { featureAnnouncementSelector, isGTMModalAnnouncement } from '../shared/featureAnnouncement';
import { FullScreenLoadingModal } from '../shared/FullScreenLoadingModal';
import { useAnnouncementExit } from './useAnnouncementExit';

type LaunchText = string | { value?: string | null } | null;
type LabeledAction = { label?: string | null; action?: UiAction | null };

type GTMPayload = {
  eyebrowLabel?: string | null;
  title?: LaunchText;
  body?: LaunchText;
  mediaUrl?: string | null;
  mediaButtonLabel?: string | null;
  disclosure?: LabeledAction | null;
  primaryAction?: LabeledAction | null;
  secondaryAction?: LabeledAction | null;
};

type HomeResult = Pick<ReturnType<typeof useContentOnHome>, 'data'>;

/** Content of the launch, from the announcement or else from the home notifications. */
export const getGTMPayload = (
  announcement: FeatureAnnouncement | null,
  { data }: HomeResult,
): GTMPayload | undefined => {
  if (isGTMModalAnnouncement(announcement)) return announcement as GTMPayload;
  return data?.homeNotifications?.splashScreen?.content ?? undefined;
};

const textOf = (text?: LaunchText) => (typeof text === 'object' ? text?.value : text);

const entryPoint = 'gtm_splash_screen';
const contentId = 'announcements.ark';

const useTrackLaunchTap = (component: string) =>
  useTrackTap({
    entryPoint,
    componentId: `gtm_splash_screen_${component}`,
    velorOrganization: 'ARK Investment Management',
    strategy: 'ark-ventures',
    universalContentId: contentId,
  });

const Launch = ({ payload, onExit }: { payload: GTMPayload; onExit: () => void }) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const trackPrimary = useTrackLaunchTap('explore_ark_venture_fund');
  const trackSecondary = useTrackLaunchTap('diversify_my_portfolio');
  const trackDisclosure = useTrackLaunchTap('disclosure');
  const trackPlay = useTrackLaunchTap('initial_play_button');
  const { eyebrowLabel, title, body, mediaUrl, mediaButtonLabel, disclosure, primaryAction, secondaryAction } = payload;

  const playLabel = mediaButtonLabel || 'Learn More';
  const PlayChip = useMemo(
    () =>
      ({ onPress }: { onPress: () => void }) => (
        <PlayButtonChip onPress={onPress} mediaButtonLabel={playLabel} onTapTrack={trackPlay} />
      ),
    [playLabel, trackPlay],
  );
  const exitWith = (track: () => void, action?: UiAction | null) => () => {
    track();
    onExit();
    if (!action) return;
    dispatch(gotoHomeTab());
    handleUiAction(action);
  };
  return (
    <>
      <VelorScroll>
        <VideoBanner
          videoUrl={mediaUrl ?? ''}
          entryPoint={entryPoint}
          contentId={contentId}
          onExit={onExit}
          playButtonChip={PlayChip}
        />
        <VelorPadded useFlex={false}>
          <VelorText.SubtitleOne>{eyebrowLabel}</VelorText.SubtitleOne>
          <Spacer.V spacing={1} />
          <VelorText.Heading1>{textOf(title)}</VelorText.Heading1>
          <Spacer.V spacing={3} />
          <VelorText.BodyOne color="text.secondary">{textOf(body)}</VelorText.BodyOne>
          {disclosure && (
            <VelorText.Caption
              style={styles.disclosure}
              onPress={() => {
                trackDisclosure();
                handleUiAction(disclosure.action);
              }}
            >
              <VelorUnderline vdlColor="text.secondary">{disclosure.label}</VelorUnderline>
            </VelorText.Caption>
          )}
        </VelorPadded>
      </VelorScroll>
      <VelorPadded useFlex={false} style={styles.buttons}>
        {primaryAction && (
          <Buttons.Primary
            active
            text={primaryAction.label ?? ''}
            onPress={exitWith(trackPrimary, primaryAction.action)}
          />
        )}
        {secondaryAction && (
          <Buttons.Tertiary
            text={secondaryAction.label ?? ''}
            onPress={exitWith(trackSecondary, secondaryAction.action)}
          />
        )}
      </VelorPadded>
    </>
  );
};

/** Announces a launch, with a video at the top. */
export const GTMAnnouncementModal = ({ onExit }: { onExit: () => void }) => {
  const announcement = useSelector(featureAnnouncementSelector);
  const home = useContentOnHome();
  const payload = getGTMPayload(announcement, home);
  const exit = useAnnouncementExit(isGTMModalAnnouncement, { onExit });

  const isMissing = !payload && !home.loading;
  useEffect(() => {
    if (isMissing) exit();
  }, [isMissing, exit]);

  if (home.loading) return <FullScreenLoadingModal handleExit={exit} />;
  if (!payload) return null;
  return (
    <BasicModal
      ViewBody={
        <VelorBackground>
          <Launch payload={payload} onExit={exit} />
        </VelorBackground>
      }
    />
  );
};

const styles = StyleSheet.create({
  disclosure: { marginTop: 12, alignSelf: 'flex-start' },
  buttons: { paddingTop: 12 },
});
