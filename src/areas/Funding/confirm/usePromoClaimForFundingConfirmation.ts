import { ENABLE_PROMO_NUDGE_DRAWER } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useUserState } from '../../../core/user/selectors';
import { usePromoClaimForUser } from '../../Referrals/shared/promoClaim';

/** Promotion that this deposit earns, for investors who have none yet. */
export const usePromoClaimForFundingConfirmation = () => {
  const isOn = useFeatureFlag(ENABLE_PROMO_NUDGE_DRAWER, false);
  const { promoClaim } = usePromoClaimForUser();
  const isClient = useUserState() === 'client';
  return isOn && !isClient ? promoClaim : null;
};
