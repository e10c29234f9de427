import { ifStillOnPage } from '../../../core/navigation/ifStillOnPage';
import { gotoHomeTab } from '../../../core/navigation/places';
import { createOrContinue } from '../../../core/ports';
import { logFailure } from '../../../core/store/logFailure';
import type { StoreState, Thunk } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { fetchReferrals, getReferrals, getReferralStrategy, getRewardInfo } from './referrals';

/** Key of the rewards that an invitation brings. Undefined until loaded. */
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

/** Opens the step that is missing before a reward can be claimed. Loads the referrals first if needed. */
export const gotoClaimStep = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const moveOn = dispatch(ifStillOnPage());
  if (!getReferrals(getState())) await logFailure(dispatch(fetchReferrals()));
  dispatch(moveOn(getClaimStep(getState())));
};
