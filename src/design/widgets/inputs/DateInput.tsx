import { type ComponentProps, useState } from 'react';

import { formatDateForDisplay } from '../../../core/format/dateOfBirth';
import { TextInputV2_DEPRECATED } from './older/TextInput';

type DateInputProps = Omit<ComponentProps<typeof TextInputV2_DEPRECATED>, 'onChange' | 'value'> & {
  /** Gets the digits as typed: MMDDYYYY when all are there. */
  onChange: (raw: string) => void;
};

/** A date that is typed, month first. */
export const DateInput = ({ onChange, ...props }: DateInputProps) => {
  const [shown, setShown] = useState('');
  const change = (text: string) => {
    const { raw, formatted } = formatDateForDisplay(text);
    setShown(formatted);
    onChange(raw);
  };
  return (
    <TextInputV2_DEPRECATED
      {...props}
      value={shown}
      onChangeText={change}
      placeholder="MM / DD / YYYY"
      keyboardType="numeric"
      returnKeyType="done"
      maxLength={14}
    />
  );
};
