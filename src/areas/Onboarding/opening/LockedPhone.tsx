import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';

/** The verified number: only another verification can change it. */
export const LockedPhone = ({ phone }: { phone: string }) => (
  <VelorInput_DEPRECATED.MaskedPhoneNumber
    value={phone.replaceAll('-', '')}
    inputProps={{ accessibilityLabel: 'Phone Number', editable: false, showLockIcon: true }}
  />
);
