import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { PROMO_TERMS_URL } from '../../../core/links';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { DisplayPromoCodeStatus } from './DisplayPromoCodeStatus';
import { EnterPromoCode } from './EnterPromoCode';
import { useCurrentPromoCodeClaim } from './useCurrentPromoCodeClaim';

const ViewDetails = () => (
  <VelorLink href={PROMO_TERMS_URL}>
    <VelorText.Button color="accent.core">View Details</VelorText.Button>
  </VelorLink>
);

/** Links a promo code, or shows the promotion that is already linked. */
export const PromoCodesValidate = ({ navigation }: ScreenProps<'PromoCodes/Validate'>) => {
  const { typed, setTyped, claim, errorExists, isLoading, linkPromoCode } = useCurrentPromoCodeClaim();
  const promoCode = typed ?? navigation.getParam('promoCode') ?? '';
  useEffect(() => Keyboard.dismiss(), []);
  if (claim) {
    return (
      <SimplePage
        title={claim.copy.header || 'Enter Promo Code'}
        BackRowCTA={<ViewDetails />}
        Body={<DisplayPromoCodeStatus claim={claim} />}
      />
    );
  }
  const code = promoCode.trim();
  const canApply = code !== '' && !errorExists;
  return (
    <SimplePage
      title="Enter Promo Code"
      subtitle="Please enter your promo code below."
      Body={<EnterPromoCode promoCode={promoCode} setPromoCode={setTyped} errorExists={errorExists} />}
      button={{
        text: 'Apply',
        status: isLoading ? 'pressed' : canApply ? 'active' : 'disabled',
        onPress: () => linkPromoCode(code),
      }}
    />
  );
};
