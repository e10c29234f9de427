import { formatDateForDisplay } from '../../../core/format/dateOfBirth';
import { DigitsInput, type DigitsInputProps } from './DigitsInput';

/** A date that is typed, month first: MMDDYYYY when all digits are there. */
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
