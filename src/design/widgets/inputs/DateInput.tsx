import { type ComponentProps, useState } from 'react';

import { formatDateForDisplay } from '../../../core/format/dateOfBirth';
import { TextInputV2_DEPRECATED } from './older/TextInput';
import { useFormattedText } from './useFormattedText';

type DateInputProps = Omit<ComponentProps<typeof TextInputV2_DEPRECATED>, 'onChange' | 'value'> & {
  /** Gets the digits as typed: MMDDYYYY when all are there. */
  onChange: (raw: string) => void;
};

/** A date that is typed, month first. */
export const DateInput = ({ onChange, ...props }: DateInputProps) => {
  const [shown, setShown] = useState('');
  const field = useFormattedText(
    (text) => formatDateForDisplay(text).formatted,
    (text) => {
      setShown(text);
      onChange(formatDateForDisplay(text).raw);
    },
  );
  return (
    <TextInputV2_DEPRECATED
      {...props}
      {...field}
      value={shown}
      placeholder="MM / DD / YYYY"
      keyboardType="numeric"
      returnKeyType="done"
      maxLength={14}
    />
  );
};
