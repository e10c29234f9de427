/*
 * App bar pill that tracks the tap and opens the support chat. The hook also holds the state of
 * the drawer, which is rendered next to the pill and shows the hook's message if the chat is
 * unavailable.
 */
import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { AppBarPill } from '../../../design/widgets/app-bar/AppBarPill';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';

export const ContactUsPill = () => {
  const trackEvent = useTrackEvent();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const open = () => {
    // Not awaited, so opening the chat doesn't wait for tracking.
    void trackEvent('contact-us-pill--tap');
    onOpenCRM();
  };
  return (
    <>
      <AppBarPill
        onPress={open}
        accessibilityLabel="Contact us"
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};
