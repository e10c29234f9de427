import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { login } from '../../../core/signIn/login';
import { cleanPassword } from '../../../core/signIn/password';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { InputColumn } from '../../../design/widgets/inputs/older/InputRows';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { OnboardAppBar } from '../../Onboarding/shared/OnboardAppBar';
import { ReferralDelightBanner } from '../welcome/ReferralDelight';
import { findCredentialErrors } from './validation';

export const Register = () => {
  const dispatch = useDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [showErrors, setShowErrors] = useState(false);
  const passwordField = useRef<TextInputInstance>(null);
  const inFlight = useSelector((state) => login.inFlight(state));
  const errors = findCredentialErrors(email, password);
  const canSubmit = !errors.length;
  const submit = () => {
    if (!canSubmit) return setShowErrors(true);
    return void dispatch(login.checkRegisterCredentials(email.trim(), cleanPassword(password)));
  };

  return (
    <SimplePage
      AppBar={<OnboardAppBar.MultiRowBack title="Create an account" />}
      pad={{ body: false }}
      Body={
        <>
          <ReferralDelightBanner />
          <VelorPadded>
            <VelorText.BodyTwo color="text.secondary">Creating a Velor account takes 3 minutes.</VelorText.BodyTwo>
            <Spacer.V spacing={6} />
            <InputColumn errors={showErrors ? errors : undefined}>
              <VelorInput_DEPRECATED
                name="Email Address"
                label="Your email"
                placeholder="ada@example.com"
                autoCapitalize="none"
                autoComplete="email"
                autoFocus
                keyboardType="email-address"
                textContentType="emailAddress"
                returnKeyType="next"
                nextRef={passwordField}
                value={email}
                onChange={({ text }) => setEmail(text)}
              />
              <FullStoryView exclude>
                <VelorInput_DEPRECATED
                  ref={passwordField}
                  name="Password"
                  label="Password"
                  placeholder="Create a password"
                  autoCapitalize="none"
                  autoComplete="new-password"
                  secureTextEntry
                  returnKeyType="done"
                  value={password}
                  onChange={({ text }) => setPassword(text)}
                  onSubmitEditing={submit}
                />
              </FullStoryView>
              <VelorPadded useFlex={false} paddingVal={0} horizontalPaddingVal={2.5}>
                <VelorText.BodyTwo color="text.secondary">Password must be at least 8 characters</VelorText.BodyTwo>
              </VelorPadded>
            </InputColumn>
          </VelorPadded>
        </>
      }
      button={{ text: 'Next', status: getButtonStatus(inFlight, canSubmit), onPress: submit }}
    />
  );
};
