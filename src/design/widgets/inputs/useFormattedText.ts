import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { caretInFormatted } from './caret';

type Change = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Phones send the caret position with each change; browsers keep it in the field. */
const caretOf = ({ nativeEvent, target }: Change) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as { selectionEnd?: number | null } | null)?.selectionEnd;

/**
 * Props for a text field that formats its text during typing, such as an amount or a date. Keeps the caret behind the
 * typed character.
 */
export const useFormattedText = (format: (text: string) => string, onChangeText: (formatted: string) => void) => {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const caret = useRef<number | null>(undefined);
  const isChanging = useRef(false);
  useLayoutEffect(() => {
    isChanging.current = false;
  });
  return {
    selection,
    onChange: (event: Change) => {
      caret.current = caretOf(event);
    },
    onChangeText: (typed: string) => {
      const formatted = format(typed);
      const at = caretInFormatted(typed, caret.current ?? typed.length, formatted);
      caret.current = undefined;
      isChanging.current = true;
      setSelection(formatted === typed ? undefined : { start: at, end: at });
      onChangeText(formatted);
    },
    // From now on the user controls the caret. A keystroke also fires this event, possibly before its text is rendered.
    onSelectionChange: () => {
      if (!isChanging.current) setSelection(undefined);
    },
  } satisfies TextInputProps;
};
