import { goto } from '../../../core/navigation/commands';
import { isOnStack } from '../../../core/navigation/queries';
import { resetAndTrack } from '../../../core/navigation/resetAndTrack';
import type { Thunk } from '../../../core/store/types';
import { makeUseGoTo } from '../../../navigation/hooks';
import { getFundingState } from '../../Funding/shared/fundingState';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';

export const useGoToRolloverRecommendationSurvey = makeUseGoTo(() =>
  goto('FundingV3/IRA/RolloverRecommendationSurvey'),
);

/** Replaces the survey, so that the back button skips it. */
export const gotoResult = (rolloverRecommendationId: string) =>
  goto('FundingV3/IRA/RolloverRecommendationSurveyResult', { rolloverRecommendationId }, { replace: true });

/** Returns to the question how to fund the IRA: in the funding flow that led here, or in a new one. */
export const backToFundingType = (): Thunk<unknown> => (dispatch, getState) => {
  const state = getState();
  return dispatch(
    isOnStack(state.nav, 'FundingV3/IRA/FundingType')
      ? resetAndTrack({ routeName: 'FundingV3/AccountPicker' }, { routeName: 'FundingV3/IRA/FundingType' })
      : openFundingFlow('default-funding-flow', { accountId: getFundingState(state).accountId }),
  );
};
