import { whileHere } from '../../../core/navigation/whileHere';
import { gotoHomeTab } from '../../../core/navigation/places';
import { createOrContinue } from '../../../core/ports';
import { logFailure } from '../../../core/store/logFailure';
import type { StoreState, Thunk } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { fetchReferrals, getReferrals, getReferralStrategy, getRewardInfo } from './referrals';

/** Which rewards an invitation brings; undefined until that is loaded. */
export const getReferralStrategyKey = (state: StoreState) => getReferralStrategy(state)?.referralStrategyKey;

const getClaimStep = (state: StoreState) => {
  switch (getRewardInfo(state)?.cantClaimInfo?.button?.action) {
    case 'CREATE_INDIVIDUAL_ACCOUNT':
      return createOrContinue('individual');
    case 'FUND_ACCOUNT':
      return openFundingFlow('default-funding-flow');
    default:
      return gotoHomeTab();
  }
};

/** The step that is left before a reward can be claimed, as the service names it: asked for when it isn't known yet. */
export const gotoClaimStep = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const moveOn = dispatch(whileHere());
  if (!getReferrals(getState())) await logFailure(dispatch(fetchReferrals()));
  dispatch(moveOn(getClaimStep(getState())));
};
