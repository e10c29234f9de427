import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

type EnterPromoCodeProps = { promoCode: string; setPromoCode: (text: string) => void; errorExists: boolean };

export const EnterPromoCode = ({ promoCode, setPromoCode, errorExists }: EnterPromoCodeProps) => (
  <TextInputV2_DEPRECATED
    label="Promo code"
    placeholder={errorExists ? 'Error' : 'PROMOCODE25'}
    autoCapitalize="characters"
    autoFocus
    keyboardAppearance="dark"
    returnKeyType="next"
    editable={!errorExists}
    value={promoCode}
    onChangeText={setPromoCode}
  />
);
