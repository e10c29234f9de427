import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Note } from '../shared/notes';

type PhoneNumberComponentProps = {
  phone: string;
  onChange: (phone: { rawValue: string; valid: boolean }) => void;
};

export const PhoneNumberComponent = ({ phone, onChange }: PhoneNumberComponentProps) => (
  <>
    <VelorInput_DEPRECATED.MaskedPhoneNumber
      autoFocus
      value={phone}
      inputProps={{ accessibilityLabel: 'Phone number' }}
      onChange={onChange}
    />
    <Spacer.V spacing={4} />
    <Note icon="Phone">
      We use your phone number for a backup means of contact and will not contact you for solicitation.
    </Note>
  </>
);
