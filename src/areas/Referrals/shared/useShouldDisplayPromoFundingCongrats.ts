import { ENABLE_PROMO_NUDGE_DRAWER } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useSelector } from '../../../core/store/hooks';
import { getFundingState } from '../../Funding/shared/fundingState';
import { usePromoClaimForUser } from './promoClaim';

/** Whether the deposit that was just made is the first one, for which a promotion gives a reward. */
export const useShouldDisplayPromoFundingCongrats = () => {
  const { isLoading: loading, promoClaim } = usePromoClaimForUser();
  const isOn = useFeatureFlag(ENABLE_PROMO_NUDGE_DRAWER, false);
  const isFirst = useSelector((state) => getFundingState(state).firstTimeFunded === true);
  return { loading, promoClaim, shouldInitiallyDisplayPromoFundingCongrats: isOn && isFirst && promoClaim !== null };
};
