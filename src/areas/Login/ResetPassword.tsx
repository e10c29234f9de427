import { useState } from 'react';

import { FullStoryView } from '../../core/analytics/FullStoryView';
import { login } from '../../core/signIn/login';
import { cleanPassword } from '../../core/signIn/password';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { isPasswordValid } from '../../core/validation/validators';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { TextInputV2_DEPRECATED } from '../../design/widgets/inputs/older/TextInput';
import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { PasswordField } from './components/PasswordField';
import { SignInPage } from './components/SignInPage';
import { useSubmit } from './components/useSubmit';

export const ResetPassword = () => {
  const dispatch = useDispatch();
  const email = useSelector((state) => login.getEmail(state));
  const [code, setCode] = useState('');
  const [typedPassword, setPassword] = useState('');
  const password = cleanPassword(typedPassword);
  const canSubmit = Boolean(code.trim()) && isPasswordValid(password, { minLength: 8 });
  const { isSubmitting, submit } = useSubmit(() =>
    canSubmit ? dispatch(login.confirmReset(code.trim(), password)) : undefined,
  );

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
            value={code}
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
