import { useCallback, useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { SUPPORT_EMAIL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../foundations/text/Text';
import { openChat } from '../../ports';
import { LazyDrawer } from '../drawer/LazyDrawer';

const errorMessage = `There was an error connecting you, please try again or email ${SUPPORT_EMAIL}`;

/** Opens the chat with the support team, and knows when that failed: `CRMChatUnavailableDrawer` tells it. */
export const useOpenCRMChat = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const [showErrorModal, setModalVisible] = useState(false);
  const onOpenCRM = useCallback(() => {
    void track('intercom-chat');
    const open = async () => dispatch(openChat());
    open().catch(() => setModalVisible(true));
  }, [dispatch, track]);
  return { onOpenCRM, showErrorModal, setModalVisible, errorMessage };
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
