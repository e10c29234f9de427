import type { AccountPermissionType } from '../../../core/accounts/constants';
import { SUPPORT_EMAIL } from '../../../core/links';
import { gotoDocumentsUpload } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { openChatWindow } from '../../Support/shared/chat';
import { useUserUploadRequired } from '../shared/identity/useUserUploadRequired';

const phrases: Record<AccountPermissionType, string> = {
  Deposit: 'transfer funds',
  Withdraw: 'withdraw funds',
  LinkBank: 'add or modify linked bank accounts',
  CloseAccount: 'modify your account',
  EditPersonalProfile: 'edit your account details',
};

type VerifyAccountDrawerProps = DrawerControls & { blockedActionType?: AccountPermissionType };

/** Explains why an account on hold blocks an action, and what to do. */
export const VerifyAccountDrawer = ({ blockedActionType, ...drawer }: VerifyAccountDrawerProps) => {
  const dispatch = useDispatch();
  const isUploadRequired = useUserUploadRequired();
  const blockedAction = (blockedActionType && phrases[blockedActionType]) ?? 'take this action';
  const next = isUploadRequired
    ? { text: 'Verify account', action: gotoDocumentsUpload() }
    : { text: 'Contact support', action: openChatWindow() };
  const onContinue = () => {
    void logFailure(dispatch(next.action));
    drawer.onDismiss();
  };
  return (
    <Drawer {...drawer}>
      <Drawer.Header title={isUploadRequired ? 'Verify your account' : 'Account on hold'} />
      <Drawer.Text>
        {`Until you verify your account, you will not be able to ${blockedAction}. You can continue to use the app in order to upload documents and contact support, but some or all investment actions will not be available.`}
      </Drawer.Text>
      <Spacer.V spacing={4} />
      <Drawer.Text>{`If you have any questions, please reach out to ${SUPPORT_EMAIL}.`}</Drawer.Text>
      <Spacer.V spacing={7} />
      <Buttons.Primary active text={next.text} onPress={onContinue} />
    </Drawer>
  );
};
