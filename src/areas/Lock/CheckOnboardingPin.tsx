import { SUPPORT_EMAIL } from '../../core/links';
import { updatePin } from '../../core/signIn/pin';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { AppBar } from '../../design/widgets/app-bar/AppBar';
import type { ScreenProps } from '../../navigation/router/navigator';
import { showLockAlert } from '../../platform/alert';
import { Pin } from './Pin';

const showHelp = () => showLockAlert('Forgot PIN?', `Please contact ${SUPPORT_EMAIL}`);

/** Lock screen with the PIN. Has no back button. */
export const CheckOnboardingPin = ({ navigation }: ScreenProps) => {
  const dispatch = useDispatch();
  return (
    <Pin
      title="Enter PIN"
      pin={useSelector(({ pin }) => pin.value)}
      onChange={(text) => dispatch(updatePin(text))}
      header={<AppBar.AppBarExitCTA text="Forgot PIN?" onPress={showHelp} />}
      showButton={false}
      navigation={navigation}
    />
  );
};
