import { formatDateForDisplay } from '../../../core/format/dateOfBirth';
import { DigitsInput, type DigitsInputProps } from './DigitsInput';

/** Date input, month first. The value is MMDDYYYY once it is complete. */
export const DateInput = (props: DigitsInputProps) => (
  <DigitsInput
    {...props}
    format={formatDateForDisplay}
    placeholder="MM / DD / YYYY"
    keyboardType="numeric"
    returnKeyType="done"
    maxLength={14}
  />
);
