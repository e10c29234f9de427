import { useTrackScreenView } from '../../../core/analytics/contentTracking';
import { useTrackEvent } from '../../../core/analytics/facade';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { useForceGoHome, useGoBack } from '../../../navigation/hooks';
import { isJsonObject } from '../../../utils/json';
import type { RolloverPage } from './page';

type Event = NonNullable<RolloverPage['helpButtonInfo']>['analyticsEvent'];

type RolloverTopRowProps = {
  exitButtonInfo?: (Partial<NonNullable<RolloverPage['exitButtonInfo']>> & object) | null;
  helpButtonInfo?: RolloverPage['helpButtonInfo'];
};

const useTrackServerEvent = () => {
  const track = useTrackEvent();
  return (event?: Event | null) => {
    if (event?.eventName) void track(event.eventName, isJsonObject(event.properties) ? event.properties : {});
  };
};

const Help = ({ event }: { event: Event }) => {
  const trackServerEvent = useTrackServerEvent();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const open = () => {
    trackServerEvent(event);
    onOpenCRM();
  };
  return (
    <>
      <AppBar.NeedHelpElement onPress={open} />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};

/** Reports a view of a rollover page to analytics. */
export const useTrackRolloverScreen = () =>
  useTrackScreenView({ componentId: 'ira_rollover_base', entryPoint: 'funding_flow' });

/** Exit and help buttons, if the service sends them. */
export const RolloverTopRow = ({ exitButtonInfo, helpButtonInfo }: RolloverTopRowProps) => {
  useTrackRolloverScreen();
  const trackServerEvent = useTrackServerEvent();
  const goBack = useGoBack();
  const goHome = useForceGoHome();
  const help = helpButtonInfo && <Help event={helpButtonInfo.analyticsEvent} />;
  if (!exitButtonInfo) return help ? <AppBar.Empty flex="end">{help}</AppBar.Empty> : null;

  const { exitScreenType, analyticsEvent } = exitButtonInfo;
  const trackAndLeave = (leave: () => void) => () => {
    trackServerEvent(analyticsEvent);
    leave();
  };
  return exitScreenType === 'GO_HOME' ? (
    <AppBar.CloseRow onClosePress={trackAndLeave(goHome)} CTA={help} />
  ) : (
    <AppBar.BackRow onBackPress={trackAndLeave(goBack)} CTA={help} />
  );
};
