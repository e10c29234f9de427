import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';

/** Stands in an app bar and opens the chat with the support team. */
export const NeedHelp = () => {
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  return (
    <>
      <AppBar.NeedHelpElement onPress={onOpenCRM} />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};
