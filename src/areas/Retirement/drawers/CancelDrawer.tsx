import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { textOf } from '../../../sdui/json';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { isCustomUiAction } from '../../../sdui/uiAction/validators';

type CancelDrawerProps = DrawerControls & {
  /** All of it comes from the service, which may leave out each part. */
  drawerData?: {
    drawerHeader?: string | null;
    drawerSubheader?: string | null;
    drawerConfirmText?: string | null;
    drawerAction?: UiAction | null;
    drawerRejectText?: string | null;
  } | null;
};

/** Asks before something is given up. */
export const CancelDrawer = ({ drawerData, ...drawer }: CancelDrawerProps) => {
  const handleUiAction = useHandleUiAction();
  if (!drawerData) return null;
  const { drawerHeader, drawerSubheader, drawerAction } = drawerData;
  // Phones don't take an empty text between views.
  const drawerConfirmText = textOf(drawerData.drawerConfirmText);
  const drawerRejectText = textOf(drawerData.drawerRejectText);
  const confirm = () => {
    if (drawerAction) handleUiAction(drawerAction);
    // The chat and pages leave the question open: whoever comes back can still answer it.
    if (isCustomUiAction(drawerAction) && drawerAction.customActionId !== 'OPEN_CRM_CHAT') drawer.onDismiss();
  };
  return (
    <Drawer {...drawer}>
      <Drawer.Header title={drawerHeader ?? ''} />
      <Drawer.Text>{drawerSubheader}</Drawer.Text>
      <Spacer.V spacing={7} />
      {drawerConfirmText && <Buttons.Primary active text={drawerConfirmText} onPress={confirm} />}
      {drawerConfirmText && drawerRejectText && <Spacer.V spacing={4} />}
      {drawerRejectText && <Buttons.Text text={drawerRejectText} onPress={drawer.onDismiss} />}
    </Drawer>
  );
};
