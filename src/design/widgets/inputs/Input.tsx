import { Children, isValidElement, type ReactElement, type ReactNode, useMemo, useState } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';

import { textWithin } from '../../foundations/text/plainText';
import { useMakeTextStyles } from '../../foundations/text/textStyles';
import { useColor } from '../../foundations/theme/colors';
import type { ColorToken } from '../../foundations/theme/palettes';
import { Announced } from '../feedback/Announced';
import { captionOrNode, FieldAction, FieldBox, FieldLabel, FieldNote, fieldStyle, useGroupedField } from './FieldBox';
import { InputContext, type InputState, useInputContext } from './InputContext';

export type InputProps = Omit<TextInputProps, 'onFocus' | 'onBlur' | 'onSubmitEditing'> & {
  /** `InputLabel`, `InputActionElement`, `InputSubText`, `InputErrorText`, or anything else. */
  children?: ReactNode;
  isInvalid?: boolean;
  /** Only changes the look; `editable` controls typing. */
  disabled?: boolean;
  forceAlwaysFocus?: boolean;
  /** Called when the field loses focus. */
  onLeave?: () => void;
};

const isElementOf = (node: ReactNode, ...types: unknown[]): node is ReactElement<{ children?: ReactNode }> =>
  isValidElement(node) && types.includes(node.type);

export const Input = ({
  children,
  isInvalid = false,
  disabled = false,
  forceAlwaysFocus = false,
  value,
  secureTextEntry,
  autoFocus,
  onLeave,
  style,
  ...props
}: InputProps) => {
  const field = useGroupedField(value, forceAlwaysFocus || autoFocus, onLeave);
  const focused = forceAlwaysFocus || field.focused;
  const [masked, setMasked] = useState(Boolean(secureTextEntry));
  const [callerMasks, setCallerMasks] = useState(secureTextEntry);
  if (callerMasks !== secureTextEntry) {
    setCallerMasks(secureTextEntry);
    if (secureTextEntry !== undefined) setMasked(secureTextEntry);
  }
  const fillColor = useColor('states.selected');
  const state = useMemo<InputState>(
    () => ({ disabled, focused, isInvalid, masked, setMasked, fillColor, value }),
    [disabled, focused, isInvalid, masked, fillColor, value],
  );
  const textStyle = useMakeTextStyles({ baseStyle: 'body-1', color: 'text.primary' });

  const elements = Children.toArray(children).filter((child) => isValidElement<PartProps>(child));
  const notes = elements.filter((child) => isElementOf(child, InputSubText, InputErrorText));
  const shownNotes = isInvalid ? notes : notes.filter((child) => !isElementOf(child, InputErrorText));
  const errorText = isInvalid ? textWithin(notes) : '';
  const label = elements.find((child) => isElementOf(child, InputLabel))?.props.children;
  return (
    <InputContext.Provider value={state}>
      <FieldBox
        invalid={isInvalid}
        focused={focused}
        focusedColor="states.selected"
        backgroundColor={useColor('surface.Z0')}
        fieldProps={{
          accessibilityLabel: textWithin(label) || undefined,
          accessibilityHint: errorText || undefined,
          ...props,
          ...field.fieldProps,
          value,
          secureTextEntry: masked,
          style: [textStyle, fieldStyle, style],
        }}
      >
        {elements.filter((child) => !notes.includes(child))}
      </FieldBox>
      <Announced text={errorText}>{shownNotes}</Announced>
    </InputContext.Provider>
  );
};

const labelColor = ({ isInvalid, focused, disabled }: InputState): ColorToken => {
  if (isInvalid) return 'states.error';
  if (focused) return 'states.selected';
  return disabled ? 'states.inactive' : 'text.tertiary';
};

type PartProps = { children?: ReactNode };

export const InputLabel = ({ children }: PartProps) => (
  <FieldLabel backgroundColor={useColor('surface.Z0')}>
    {captionOrNode(children, labelColor(useInputContext()))}
  </FieldLabel>
);

type InputActionElementProps = {
  children?: ReactNode | ((state: InputState) => ReactNode);
  style?: StyleProp<ViewStyle>;
};

export const InputActionElement = ({ children, style }: InputActionElementProps) => {
  const state = useInputContext();
  return <FieldAction style={style}>{typeof children === 'function' ? children(state) : children}</FieldAction>;
};

export const InputSubText = ({ children }: PartProps) => {
  const { isInvalid, focused, disabled } = useInputContext();
  return (
    <FieldNote show={focused || isInvalid || disabled}>
      {captionOrNode(children, isInvalid ? 'states.error' : 'text.secondary')}
    </FieldNote>
  );
};

export const InputErrorText = ({ children }: PartProps) =>
  useInputContext().isInvalid ? <InputSubText>{children}</InputSubText> : null;
