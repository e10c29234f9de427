import { useState } from 'react';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';
import { useFormattedText } from '../../../design/widgets/inputs/useFormattedText';
import { addressAutofill } from '../../../platform/autofill';
import { useJsonForm } from '../FormContext';
import {
  formatInputValue,
  getIsSecureText,
  getKeyboardType,
  getMaxLength,
  getRefusal,
  getReturnKeyType,
} from '../logic/textInput';
import { isRefused } from '../logic/validate';
import type { FormElementOf } from '../types';

type Props = { element: FormElementOf<'UiFormTextInputComponent'> };

export const useUiTextInput = ({ ref, type, label, placeholder }: Props['element']) => {
  const { getFormValue, setFormValue } = useJsonForm();
  return {
    value: getFormValue(ref),
    label: label ?? '',
    placeholder: placeholder ?? '',
    maxLength: getMaxLength(type),
    keyboardType: getKeyboardType(type),
    returnKeyType: getReturnKeyType(type),
    secureTextEntry: getIsSecureText(type),
    handleTextChange: (text: string) => setFormValue({ fieldRef: ref, value: formatInputValue(type, text) }),
  };
};

export const UiTextInput = ({ element }: Props) => {
  const { value, keyboardType, secureTextEntry, handleTextChange, ...input } = useUiTextInput(element);
  const [isShown, setIsShown] = useState(false);
  const [wasBlurred, setWasBlurred] = useState(false);
  const { schema, errors, getFormValues } = useJsonForm();
  const isMasked = secureTextEntry && !isShown;
  const formatted = useFormattedText((text) => String(formatInputValue(element.type, text)), handleTextChange);
  return (
    <TextInputV2_DEPRECATED
      {...input}
      {...formatted}
      onLeave={() => setWasBlurred(true)}
      errorText={
        wasBlurred && isRefused(element.ref, getFormValues(), errors, schema) ? getRefusal(element.type) : undefined
      }
      value={typeof value === 'string' || typeof value === 'number' ? String(value) : ''}
      // Keyboards for visible passwords would show the text.
      keyboardType={isMasked && keyboardType === 'visible-password' ? 'default' : keyboardType}
      autoCapitalize={element.type === 'EMAIL' || secureTextEntry ? 'none' : undefined}
      secureTextEntry={isMasked}
      {...addressAutofill(element.ref)}
      // Otherwise phones would offer to save the number as a password.
      {...(element.type === 'SSN' && { autoComplete: 'off' })}
      RightItem={
        secureTextEntry && (
          <VelorIcon.Eye
            width={24}
            height={24}
            isEyeOpen={isMasked}
            accessibilityLabel={isMasked ? 'Show' : 'Hide'}
            onPress={() => setIsShown(isMasked)}
          />
        )
      }
    />
  );
};
