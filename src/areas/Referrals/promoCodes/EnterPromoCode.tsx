import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

type EnterPromoCodeProps = { promoCode: string; setPromoCode: (text: string) => void; errorExists: boolean };

export const EnterPromoCode = ({ promoCode, setPromoCode, errorExists }: EnterPromoCodeProps) => (
  <>
    <VelorText.BodyTwo color="text.secondary">Please enter your promo code below.</VelorText.BodyTwo>
    <Spacer.V spacing={7} />
    <TextInputV2_DEPRECATED
      label="Promo code"
      placeholder={errorExists ? 'Error' : 'PROMOCODE25'}
      autoCapitalize="characters"
      autoCorrect={false}
      autoFocus
      keyboardAppearance="dark"
      returnKeyType="next"
      editable={!errorExists}
      value={promoCode}
      onChangeText={setPromoCode}
    />
  </>
);
