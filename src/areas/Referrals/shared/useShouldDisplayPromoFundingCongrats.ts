import { ENABLE_PROMO_NUDGE_DRAWER } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useSelector } from '../../../core/store/hooks';
import { getFundingState } from '../../Funding/shared/fundingState';
import { usePromoClaimForUser } from './promoClaim';

/** Whether the latest deposit was the first one, and earns the reward of a promotion. */
export const useShouldDisplayPromoFundingCongrats = () => {
  const { isLoading: loading, promoClaim } = usePromoClaimForUser();
  const isOn = useFeatureFlag(ENABLE_PROMO_NUDGE_DRAWER, false);
  const isFirst = useSelector((state) => getFundingState(state).firstTimeFunded === true);
  return { loading, promoClaim, shouldInitiallyDisplayPromoFundingCongrats: isOn && isFirst && promoClaim !== null };
};
