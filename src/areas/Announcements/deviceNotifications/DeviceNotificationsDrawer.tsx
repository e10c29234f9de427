import { useEffect } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { OpensAutomatically } from '../../../design/widgets/modals/presentSheets';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { pushPermission } from '../../Settings/shared/pushPermission';
import { isInviting } from './inviting';

export type Invitation = {
  title?: string | null;
  body?: string | null;
  primaryLabel?: string | null;
  secondaryLabel?: string | null;
};

/** Asks the user to turn on notifications, with texts from the service. */
export const DeviceNotificationsDrawer = ({
  show,
  onDismiss,
  title,
  body,
  primaryLabel,
  secondaryLabel,
  entryPoint = 'home',
}: DrawerControls & Invitation & { entryPoint?: string }) => {
  const dispatch = useDispatch();
  useEffect(() => {
    void dispatch(trackEvent('device-notification-settings--drawer-seen', { entryPoint }));
  }, [dispatch, entryPoint]);
  useEffect(() => {
    isInviting.set(true);
    return () => isInviting.set(false);
  }, []);

  const accept = () => {
    void pushPermission.enable();
    onDismiss();
  };
  const ignore = () => {
    void dispatch(trackEvent('device-notification-settings--drawer-ignored', { entryPoint }));
    onDismiss();
  };
  return (
    <OpensAutomatically value>
      <Drawer show={show} onDismiss={ignore} title={title ?? ''} label="Notifications">
        <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>
        <Spacer.V spacing={7} />
        <Buttons.Primary active text={primaryLabel ?? ''} onPress={accept} />
        <Buttons.Tertiary text={secondaryLabel ?? ''} onPress={ignore} />
      </Drawer>
    </OpensAutomatically>
  );
};
