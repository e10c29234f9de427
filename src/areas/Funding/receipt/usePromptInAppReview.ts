import { getDeposits } from '../../../core/accounts/current';
import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { requestInAppReview } from '../../Referrals/shared/requestInAppReview';
import { getFundingState } from '../shared/fundingState';

/** Good moments to ask for a review: a first deposit, and every recurring one that was set up. */
const promptInAppReview: Thunk = (dispatch, getState) => {
  const isRecurringDeposit = Boolean(getFundingState(getState()).isRecurring);
  const depositCount = getDeposits(getState()).length;
  if (!isRecurringDeposit && depositCount !== 1) return;
  const properties = { triggeringEvent: 'deposit-event', isRecurringDeposit, depositCount };
  void dispatch(trackEvent('prompt-app-review', properties));
  void logFailure(requestInAppReview());
};

export const usePromptInAppReview = () => {
  const dispatch = useDispatch();
  return () => dispatch(promptInAppReview);
};
