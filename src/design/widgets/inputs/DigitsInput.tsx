import { type ComponentProps, useState } from 'react';

import { TextInputV2_DEPRECATED } from './older/TextInput';
import { useFormattedText } from './useFormattedText';

export type DigitsInputProps = Omit<ComponentProps<typeof TextInputV2_DEPRECATED>, 'onChange' | 'value'> & {
  /** Gets the digits alone, those that are shown. */
  onChange: (raw: string) => void;
  /** Digits that were typed before, where the field is drawn anew. */
  typedBefore?: string;
};

type Format = (text?: string) => { raw: string; formatted: string };

/** Digits that are set apart in groups while they are typed. */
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
