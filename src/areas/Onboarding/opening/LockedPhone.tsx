import type { ViewStyle } from 'react-native';

import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Label } from '../../../design/widgets/inputs/older/VelorInput';

/** The verified number: only another verification can change it. */
export const LockedPhone = ({ phone, style }: { phone: string; style?: ViewStyle }) => (
  <>
    <Label label="Phone Number" />
    <VelorInput_DEPRECATED.MaskedPhoneNumber
      value={phone.replaceAll('-', '')}
      style={style}
      inputProps={{ accessibilityLabel: 'Phone Number', editable: false, showLockIcon: true }}
    />
  </>
);
