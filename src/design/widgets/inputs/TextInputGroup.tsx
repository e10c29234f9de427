import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Platform, type TextInputInstance } from 'react-native';

import { os } from '../../../platform/os';
import { useSinglePress } from '../../foundations/layout/useSinglePress';

type GroupedInput = { text: () => string; focus: () => void; closeKeyboard: () => void };
type Registration = { handleReturnKeyPressed: () => void; unregister: () => void };
type GroupContext = { preventAutoFocus: boolean; registerInput: (input: GroupedInput) => Registration };

const nothing = () => {};

// Outside a group, the return key does nothing and the keyboard stays open.
const TextInputGroupContext = createContext<GroupContext>({
  preventAutoFocus: false,
  registerInput: () => ({ handleReturnKeyPressed: nothing, unregister: nothing }),
});

/** Inputs of a form in the order in which they were mounted. */
const createRegistry = () => {
  const inputs = new Map<number, GroupedInput>();
  let last = 0;
  let submit: (() => void) | undefined;
  const firstEmptyAfter = (number: number) => [...inputs].find(([key, input]) => key > number && !input.text())?.[1];
  return {
    setSubmit: (action?: () => void) => {
      submit = action;
    },
    focusFirstEmpty: () => firstEmptyAfter(0)?.focus(),
    registerInput: (input: GroupedInput): Registration => {
      const number = ++last;
      inputs.set(number, input);
      const handleReturnKeyPressed = () => {
        const next = firstEmptyAfter(number);
        if (next) return next.focus();
        input.closeKeyboard();
        submit?.();
      };
      return { handleReturnKeyPressed, unregister: () => inputs.delete(number) };
    },
  };
};

type TextInputGroupProps = { children?: ReactNode; autoFocus?: boolean; onKeyboardSubmit?: () => void };

/** Connects the inputs of a form: the return key moves to the next empty one and submits after the last. */
export const TextInputGroup = ({ children, autoFocus = false, onKeyboardSubmit }: TextInputGroupProps) => {
  const [registry] = useState(createRegistry);
  const submit = useSinglePress(onKeyboardSubmit);
  useEffect(() => registry.setSubmit(submit), [registry, submit]);
  useEffect(() => {
    if (autoFocus) setTimeout(registry.focusFirstEmpty, os === 'android' ? 500 : 0);
  }, [autoFocus, registry]);
  const context = useMemo(
    () => ({ preventAutoFocus: autoFocus, registerInput: registry.registerInput }),
    [autoFocus, registry],
  );
  return <TextInputGroupContext.Provider value={context}>{children}</TextInputGroupContext.Provider>;
};

export const useRegisterTextInputToGroup = (value = '') => {
  const { preventAutoFocus, registerInput } = useContext(TextInputGroupContext);
  const inputRef = useRef<TextInputInstance>(null);
  const text = useRef(value);
  useEffect(() => {
    text.current = value;
  });
  const [handleReturnKeyPressed, setHandler] = useState<() => void>();
  useEffect(() => {
    const registration = registerInput({
      text: () => text.current,
      focus: () => inputRef.current?.focus(),
      closeKeyboard: () => {
        // In browsers the field keeps its focus, so that the Tab key continues from it.
        if (Platform.OS !== 'web') inputRef.current?.blur();
      },
    });
    setHandler(() => registration.handleReturnKeyPressed);
    return registration.unregister;
  }, [registerInput]);
  return { handleReturnKeyPressed, inputRef, preventAutoFocus };
};
