import type { ReactNode } from 'react';

import { byDesign } from '../../../foundations/byDesign';
import { VelorTextStyles } from '../../../foundations/text/styles.data';
import { VelorText } from '../../../foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../foundations/theme/colors';
import { Announced } from '../../feedback/Announced';
import { FieldAction, FieldBox, FieldLabel, FieldNote, fieldStyle, useGroupedField } from '../FieldBox';
import { Input, InputActionElement, InputErrorText, InputLabel, type InputProps, InputSubText } from '../Input';

type TextInputV2Props = Omit<InputProps, 'children' | 'isInvalid' | 'disabled'> & {
  label?: string;
  RightItem?: ReactNode;
  subText?: string;
  /** Non-empty text marks the input as invalid. */
  errorText?: string;
};

const TextInputV2_INTERNAL = ({
  label,
  RightItem,
  subText,
  errorText,
  forceAlwaysFocus = false,
  value,
  autoFocus,
  onLeave,
  style,
  ...props
}: TextInputV2Props) => {
  const field = useGroupedField(value, autoFocus, onLeave);
  const focused = forceAlwaysFocus || field.focused;
  const invalid = Boolean(errorText);
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const color = useColor('text.primary');
  return (
    <>
      <FieldBox
        invalid={invalid}
        focused={focused}
        focusedColor="button.accent"
        backgroundColor={backgroundColor}
        fieldProps={{
          accessibilityLabel: label || undefined,
          accessibilityHint: errorText || undefined,
          ...props,
          ...field.fieldProps,
          value,
          style: [VelorTextStyles['body-1'], fieldStyle, { color }, style],
        }}
      >
        {label ? (
          <FieldLabel backgroundColor={backgroundColor}>
            <VelorText.Caption color={invalid ? 'states.error' : focused ? 'accent.core' : 'text.tertiary'}>
              {label}
            </VelorText.Caption>
          </FieldLabel>
        ) : null}
        {RightItem ? <FieldAction>{RightItem}</FieldAction> : null}
      </FieldBox>
      <Announced text={errorText ?? ''}>
        {errorText || subText ? (
          <FieldNote show={focused || invalid}>
            <VelorText.Caption color={invalid ? 'states.error' : 'text.secondary'}>
              {errorText || subText}
            </VelorText.Caption>
          </FieldNote>
        ) : null}
      </Announced>
    </>
  );
};

const TextInputV2TranslatedToFendo_INTERNAL = ({
  label,
  RightItem,
  subText,
  errorText,
  ...props
}: TextInputV2Props) => (
  <Input {...props} isInvalid={Boolean(errorText)}>
    {label ? <InputLabel>{label}</InputLabel> : null}
    {RightItem ? <InputActionElement>{RightItem}</InputActionElement> : null}
    {errorText ? <InputErrorText>{errorText}</InputErrorText> : null}
    {subText && !errorText ? <InputSubText>{subText}</InputSubText> : null}
  </Input>
);

export const TextInputV2_DEPRECATED = byDesign(TextInputV2_INTERNAL, TextInputV2TranslatedToFendo_INTERNAL);
