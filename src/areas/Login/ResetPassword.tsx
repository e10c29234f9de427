import { useState } from 'react';

import { FullStoryView } from '../../core/analytics/FullStoryView';
import { login } from '../../core/signIn/login';
import { cleanPassword, PASSWORD_MAY_BE_CHANGED } from '../../core/signIn/password';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { OutcomeUnknown } from '../../core/store/messageToShow';
import { showFailure } from '../../core/store/showError';
import type { Thunk } from '../../core/store/types';
import { change } from '../../core/submission/change';
import { accepted } from '../../core/submission/judge';
import { isPasswordValid } from '../../core/validation/validators';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { TextInputV2_DEPRECATED } from '../../design/widgets/inputs/older/TextInput';
import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { showAlert } from '../../platform/alert';
import { PasswordField } from './components/PasswordField';
import { SignInPage } from './components/SignInPage';
import { useSubmit } from './components/useSubmit';

const FAILED = 'An error occured while reseting your password, please try again.';

const resetPassword =
  (code: string, password: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await change({
        send: async () => accepted(await login.confirmReset(code, password), FAILED),
        unknown: PASSWORD_MAY_BE_CHANGED,
      });
      dispatch(login.gotoLogin());
      showAlert('Success', 'Your password has been successfully reset.');
    } catch (error) {
      showFailure(error, error instanceof OutcomeUnknown ? 'Not confirmed' : 'Failure', FAILED);
    }
  };

export const ResetPassword = () => {
  const dispatch = useDispatch();
  const email = useSelector((state) => login.getEmail(state));
  const [typedCode, setCode] = useState('');
  const [typedPassword, setPassword] = useState('');
  const code = typedCode.replaceAll(/\s/g, '');
  const password = cleanPassword(typedPassword);
  const canSubmit = Boolean(code) && isPasswordValid(password, { minLength: 8 });
  const { isSubmitting, submit } = useSubmit(() => (canSubmit ? dispatch(resetPassword(code, password)) : undefined));

  return (
    <SignInPage
      title="Forgot password?"
      text={`We emailed a reset code to ${email || 'your email'}.`}
      canSubmit={canSubmit}
      isSubmitting={isSubmitting}
      submit={submit}
    >
      <TextInputGroup onKeyboardSubmit={submit}>
        <FullStoryView exclude>
          <TextInputV2_DEPRECATED
            label="Reset Code"
            placeholder="Enter Reset Code"
            autoCapitalize="none"
            autoComplete="one-time-code"
            autoFocus
            value={typedCode}
            onChangeText={setCode}
          />
        </FullStoryView>
        <Spacer.V spacing={5} />
        <PasswordField
          label="New Password"
          placeholder="Enter New Password"
          autoComplete="new-password"
          subText="Your password must be at least 8 characters"
          eyeColor="text.secondary"
          value={typedPassword}
          onChangeText={setPassword}
        />
      </TextInputGroup>
    </SignInPage>
  );
};
