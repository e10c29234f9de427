import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';

export const ContactUsPill = () => {
  const trackEvent = useTrackEvent();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const open = () => {
    void trackEvent('contact-us-pill--tap');
    onOpenCRM();
  };
  return (
    <>
      <Buttons.Pill
        onPress={open}
        height={36}
        bgColor="background"
        borderColor="divider"
        accessibilityLabel="Contact us"
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};
