import { type ComponentProps, useState } from 'react';

import { isEmailValid } from '../../../core/validation/validators';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

const INVALID = 'Please enter a valid email address';

/** Email input that is validated on submit. An error disappears as soon as the email is valid. */
export const useEmail = (onChange: (email: string) => void, initial = '') => {
  const [text, setText] = useState(initial);
  const [errorText, setErrorText] = useState('');
  return {
    errorText,
    isValid: (email: string) => {
      const valid = isEmailValid(email);
      setErrorText(valid ? '' : INVALID);
      return valid;
    },
    field: {
      value: text,
      errorText,
      onChangeText: (typed: string) => {
        setText(typed);
        if (isEmailValid(typed.trim())) setErrorText('');
        onChange(typed.trim());
      },
    },
  };
};

type FieldProps = ComponentProps<typeof TextInputV2_DEPRECATED>;

export const EmailField = (props: FieldProps) => (
  <TextInputV2_DEPRECATED
    label="Email"
    placeholder="Enter Email"
    autoCapitalize="none"
    autoComplete="email"
    keyboardType="email-address"
    returnKeyType="next"
    textContentType="emailAddress"
    {...props}
  />
);
