import { accountAdmin } from '../../core/accounts/accountAdmin';
import { SUPPORT_TWO_FACTOR_AUTH_URL } from '../../core/links';
import { toggleBiometrics } from '../../core/signIn/biometrics';
import { createPin } from '../../core/signIn/createPin';
import { BIOMETRICS_PAUSED } from '../../core/signIn/localAuth';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { VelorLink } from '../../design/widgets/basics/VelorLink';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { SimplePage } from '../../design/widgets/simple-page/SimplePage';
import { showAlert } from '../../platform/alert';
import { areBiometricsPaused } from '../../platform/biometrics';
import { openDeviceSettings } from '../../platform/deviceSettings';

const explainMissingBiometrics = async () => {
  if (await areBiometricsPaused()) return showAlert('', BIOMETRICS_PAUSED);
  return showAlert('', 'To use Biometrics please enable them in your device settings first.', [
    { text: 'Settings', onPress: () => void openDeviceSettings() },
    { text: 'Cancel', style: 'cancel' },
  ]);
};

export const AccountSecurity = () => {
  const dispatch = useDispatch();
  const { hasDeviceHardware, hasDeviceEnrolled, isEnabled } = useSelector(({ biometrics }) => biometrics);
  const switchBiometrics = (on: boolean) =>
    void (on && !hasDeviceEnrolled ? explainMissingBiometrics() : dispatch(toggleBiometrics(on)));
  return (
    <SimplePage
      title="Security"
      Body={
        <>
          <List>
            <ListItem.Text title="Password" onPress={() => dispatch(accountAdmin.gotoChangePassword())} />
            <ListItem.Text title="PIN" onPress={() => dispatch(createPin.gotoEditPin())} />
            {hasDeviceHardware && (
              <ListItem.Switch
                title="Biometric ID"
                subtitle="Verify your identity with Face or Touch ID"
                value={isEnabled}
                onChange={switchBiometrics}
              />
            )}
          </List>
          <Spacer.V spacing={10} />
          <VelorText.SubtitleTwo>Two-Step Verification</VelorText.SubtitleTwo>
          <Spacer.V spacing={2} />
          <List>
            <VelorLink href={SUPPORT_TWO_FACTOR_AUTH_URL}>
              <ListItem.Text title="Authenticator App" />
            </VelorLink>
          </List>
        </>
      }
    />
  );
};
