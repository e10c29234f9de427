import { type ComponentProps, useState } from 'react';

import { TextInputV2_DEPRECATED } from './older/TextInput';
import { useFormattedText } from './useFormattedText';

export type DigitsInputProps = Omit<ComponentProps<typeof TextInputV2_DEPRECATED>, 'onChange' | 'value'> & {
  /** Called with only the visible digits. */
  onChange: (raw: string) => void;
  /** Initial digits, for example after an unlock. */
  typedBefore?: string;
};

type Format = (text?: string) => { raw: string; formatted: string };

/** Input that groups digits during typing. */
export const DigitsInput = ({ format, onChange, typedBefore, ...props }: DigitsInputProps & { format: Format }) => {
  const [shown, setShown] = useState(() => format(typedBefore).formatted);
  const field = useFormattedText(
    (text) => format(text).formatted,
    (text) => {
      setShown(text);
      onChange(format(text).raw);
    },
  );
  return <TextInputV2_DEPRECATED {...props} {...field} value={shown} />;
};
