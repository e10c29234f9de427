import { useState } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { TextInputGroup } from '../../../design/widgets/inputs/TextInputGroup';
import { EmailField } from '../components/EmailField';
import { PasswordField } from '../components/PasswordField';

type EmailPasswordFormProps = {
  setEmail: (email: string) => void;
  setPassword: (password: string) => void;
  isFocused: boolean;
  onSubmit: () => void;
};

export const EmailPasswordForm = ({ setEmail, setPassword, isFocused, onSubmit }: EmailPasswordFormProps) => {
  const [typed, setTyped] = useState({ email: '', password: '' });
  const change = (field: keyof typeof typed, setText: (text: string) => void) => (text: string) => {
    setTyped((previous) => ({ ...previous, [field]: text }));
    setText(text);
  };
  return (
    <TextInputGroup autoFocus={isFocused} onKeyboardSubmit={onSubmit}>
      <VelorText.BodyOne color="text.secondary">Let’s start with your email and password.</VelorText.BodyOne>
      <Spacer.V spacing={9} />
      <EmailField placeholder="Email" value={typed.email} onChangeText={change('email', setEmail)} />
      <Spacer.V spacing={5} />
      <PasswordField
        placeholder="Password"
        autoComplete="new-password"
        subText="Your password must be at least 8 characters."
        value={typed.password}
        onChangeText={change('password', setPassword)}
      />
    </TextInputGroup>
  );
};
