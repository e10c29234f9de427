import { useCallback, useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { getCRM } from '../../../core/ports';
import { useDispatch } from '../../../core/store/hooks';
import { CHAT_UNAVAILABLE_MSG } from '../../../core/store/messageToShow';
import { VelorText } from '../../foundations/text/Text';
import { LazyDrawer } from '../drawer/LazyDrawer';

/** Opens the support chat. Show `CRMChatUnavailableDrawer` if that fails. */
export const useOpenCRMChat = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const [showErrorModal, setModalVisible] = useState(false);
  const onOpenCRM = useCallback(() => {
    void track('intercom-chat');
    const open = async () => dispatch((await getCRM()).openChatWindow());
    open().catch(() => setModalVisible(true));
  }, [dispatch, track]);
  return { onOpenCRM, showErrorModal, setModalVisible, errorMessage: CHAT_UNAVAILABLE_MSG };
};

type UnavailableProps = { visible: boolean; setVisible: (visible: boolean) => void; message: string };

export const CRMChatUnavailableDrawer = ({ visible, setVisible, message }: UnavailableProps) => (
  <LazyDrawer
    show={visible}
    onDismiss={() => setVisible(false)}
    title={<VelorText.SubtitleOne>{message}</VelorText.SubtitleOne>}
    label={message}
  />
);
