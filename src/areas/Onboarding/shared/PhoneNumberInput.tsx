import { formatPhoneNumber } from '../../../core/format/phoneNumber';
import { DigitsInput, type DigitsInputProps } from '../../../design/widgets/inputs/DigitsInput';
import { autofill } from '../../../platform/autofill';

/** Input for a US phone number without the country code. */
export const PhoneNumberInput = (props: DigitsInputProps) => (
  <DigitsInput
    placeholder="(xxx) xxx-xxxx"
    {...props}
    format={formatPhoneNumber}
    keyboardType="phone-pad"
    {...autofill.phone}
    // Leaves room for the separators of autofill. Only ten digits are shown.
    maxLength={20}
  />
);
