import { useCallback, useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { getCRM } from '../../../core/ports';
import { useDispatch } from '../../../core/store/hooks';
import { CHAT_UNAVAILABLE_MSG } from '../../../core/store/messageToShow';
import { VelorText } from '../../foundations/text/Text';
import { LazyDrawer } from '../drawer/LazyDrawer';

type Options = {
  /** Pages without analytics of their own set it to false. */
  isTracked?: boolean;
};

/** Opens the support chat. Show `CRMChatUnavailableDrawer` if that fails. */
export const useOpenCRMChat = ({ isTracked = true }: Options = {}) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const [showErrorModal, setModalVisible] = useState(false);
  const onOpenCRM = useCallback(() => {
    if (isTracked) void track('intercom-chat');
    const open = async () => dispatch((await getCRM()).openChatWindow());
    open().catch(() => setModalVisible(true));
  }, [dispatch, track, isTracked]);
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
