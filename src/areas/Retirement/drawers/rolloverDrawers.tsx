import { useEffect, useEffectEvent } from 'react';

import { gotoRolloverEntry } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';

/** Renders nothing: opening this drawer starts a rollover. */
export const AccountTypeDrawer = ({ onDismiss }: DrawerControls) => {
  const dispatch = useDispatch();
  const begin = useEffectEvent(() => {
    onDismiss();
    dispatch(gotoRolloverEntry());
  });
  useEffect(() => begin(), []);
  return null;
};

type WarningProps = DrawerControls & { accountId?: string; hasRejected?: boolean };

export const PreviousRolloverRecommendationWarningDrawer = ({
  show,
  onDismiss,
  accountId,
  hasRejected = false,
}: WarningProps) => {
  const { openDrawer } = useGlobalDrawer();
  return (
    <Drawer show={show} onDismiss={onDismiss}>
      <Drawer.Header
        title={
          hasRejected
            ? 'We’ve previously recommended not to rollover your account.'
            : 'You already have a rollover recommendation pending.'
        }
      />
      <Drawer.Text>Do you want to rollover a different account?</Drawer.Text>
      <Spacer.V spacing={7} />
      <Buttons.Primary
        active
        text="Rollover Another Account"
        onPress={() => openDrawer('account_type_drawer', accountId === undefined ? {} : { accountId })}
      />
      <Spacer.V spacing={4} />
      <Buttons.Text text="Cancel" onPress={onDismiss} />
    </Drawer>
  );
};
