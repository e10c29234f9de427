import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { isCustomUiAction } from '../../../sdui/uiAction/validators';
import { textOf } from '../../../utils/json';

type CancelDrawerProps = DrawerControls & {
  /** Texts and action from the service. Each may be missing. */
  drawerData?: {
    drawerHeader?: string | null;
    drawerSubheader?: string | null;
    drawerConfirmText?: string | null;
    drawerAction?: UiAction | null;
    drawerRejectText?: string | null;
  } | null;
};

/** Asks for confirmation before something is canceled. */
export const CancelDrawer = ({ drawerData, ...drawer }: CancelDrawerProps) => {
  const handleUiAction = useHandleUiAction();
  if (!drawerData) return null;
  const { drawerHeader, drawerSubheader, drawerAction } = drawerData;
  // React Native throws on an empty string between views.
  const drawerConfirmText = textOf(drawerData.drawerConfirmText);
  const drawerRejectText = textOf(drawerData.drawerRejectText);
  const confirm = () => {
    if (drawerAction) handleUiAction(drawerAction);
    // Keep the drawer open behind the chat and other pages: the question is still unanswered.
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
