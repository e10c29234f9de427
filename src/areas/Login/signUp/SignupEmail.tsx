import { useState } from 'react';
import { View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { goto } from '../../../core/navigation/commands';
import { login } from '../../../core/signIn/login';
import { cleanPassword } from '../../../core/signIn/password';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { isEmailValid, isPasswordValid } from '../../../core/validation/validators';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useNavigation, useNavigationFocus } from '../../../navigation/hooks';
import { EmailPasswordForm } from './EmailPasswordForm';

/** First step of the sign-up: the service checks the email and the password. */
export const SignupEmail = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [typedEmail, setEmail] = useState('');
  const [typedPassword, setPassword] = useState('');
  const email = typedEmail.trim();
  const password = cleanPassword(typedPassword);
  const isValid = isEmailValid(email) && isPasswordValid(password, { minLength: 8 });
  const inFlight = useSelector((state) => login.inFlight(state));

  const submit = async () => {
    if (!isValid || inFlight) return;
    const check = login.checkRegisterCredentials(email, password, { shouldHandleNavigation: false });
    const { success } = await dispatch(check);
    // Only continues if the user is still on this page.
    if (success && navigation.isFocused()) dispatch(goto('RegisterNameV2'));
  };

  return (
    <FullStoryView name="OnboardEmailPassword" trackRendered fillParent>
      <SimplePage
        title=""
        BackRowCTA={<AppBar.CTA text="Log In" onPress={() => dispatch(goto('Login'))} />}
        Body={
          <View>
            <VelorText.Heading2>We’re glad you’re here.</VelorText.Heading2>
            <Spacer.V spacing={2} />
            <EmailPasswordForm
              setEmail={setEmail}
              setPassword={setPassword}
              isFocused={useNavigationFocus()}
              onSubmit={() => void submit()}
            />
          </View>
        }
        button={{ text: 'Continue', status: getButtonStatus(inFlight, isValid), onPress: () => void submit() }}
      />
    </FullStoryView>
  );
};
