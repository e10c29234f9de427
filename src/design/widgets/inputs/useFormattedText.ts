import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { caretInFormatted } from './caret';

type Change = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Phones tell the caret with each change; in a browser the field knows it. */
const caretOf = ({ nativeEvent, target }: Change) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as { selectionEnd?: number | null } | null)?.selectionEnd;

/**
 * For a text field whose text is formatted while it is typed, such as an amount or a date: spread the answer into the
 * field. The caret stays behind the character that was typed.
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
    // From then on the caret is the investor's. The keystroke itself is told too, maybe before its text is drawn.
    onSelectionChange: () => {
      if (!isChanging.current) setSelection(undefined);
    },
  } satisfies TextInputProps;
};
