import { createOrContinue } from '../../../core/ports';
import { gotoHomeTab } from '../../../core/navigation/places';
import type { StoreState, Thunk } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { getReferralStrategy, getRewardInfo } from './referrals';

/** Which rewards an invitation brings; undefined until that is loaded. */
export const getReferralStrategyKey = (state: StoreState) => getReferralStrategy(state)?.referralStrategyKey;

/** The step that is left before a reward can be claimed, as the service names it. */
export const gotoClaimStep = (): Thunk<unknown> => (dispatch, getState) => {
  switch (getRewardInfo(getState())?.cantClaimInfo?.button?.action) {
    case 'CREATE_INDIVIDUAL_ACCOUNT':
      return dispatch(createOrContinue('individual'));
    case 'FUND_ACCOUNT':
      return dispatch(openFundingFlow('default-funding-flow'));
    default:
      return dispatch(gotoHomeTab());
  }
};
