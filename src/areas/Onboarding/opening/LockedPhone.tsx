import type { ViewStyle } from 'react-native';

import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Label } from '../../../design/widgets/inputs/older/VelorInput';

/** Read-only phone number: changing it needs another verification. */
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
