import { type ComponentProps, useState } from 'react';

import { isEmailValid } from '../../../core/validation/validators';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

const INVALID = 'Please enter a valid email address';

/** An e-mail address that is checked when it is to be sent. A shown error goes as soon as the text is right. */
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
    autoCorrect={false}
    autoComplete="email"
    keyboardType="email-address"
    returnKeyType="next"
    textContentType="emailAddress"
    {...props}
  />
);
