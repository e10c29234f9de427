import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import type { Thunk } from '../../../core/store/types';
import { makeUseGoTo } from '../../../navigation/hooks';

const gotoMissingReferee = (): Thunk => (dispatch) => {
  void dispatch(trackEvent('clicked-referral-missing'));
  dispatch(goto('ReferralMissingReferee'));
};

export const useGoToMissingReferee = makeUseGoTo(gotoMissingReferee);
