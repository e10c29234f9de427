import { formatPhoneNumber } from '../../../core/format/phoneNumber';
import { autofill } from '../../../platform/autofill';
import { DigitsInput, type DigitsInputProps } from '../../../design/widgets/inputs/DigitsInput';

/** A phone number in the United States, without the country's 1. */
export const PhoneNumberInput = (props: DigitsInputProps) => (
  <DigitsInput
    placeholder="(xxx) xxx-xxxx"
    {...props}
    format={formatPhoneNumber}
    keyboardType="phone-pad"
    {...autofill.phone}
    // Enough for what autofill gives. More than ten digits are never shown.
    maxLength={20}
  />
);
