import { goto } from '../../../core/navigation/commands';
import { isOnStack } from '../../../core/navigation/queries';
import { replaceAll } from '../../../core/navigation/replaceAll';
import type { Thunk } from '../../../core/store/types';
import { makeUseGoTo } from '../../../navigation/hooks';
import { getFundingState } from '../../Funding/shared/fundingState';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';

export const useGoToRolloverRecommendationSurvey = makeUseGoTo(() =>
  goto('FundingV3/IRA/RolloverRecommendationSurvey'),
);

/** Takes the place of the survey: the way back leads past it. */
export const gotoResult = (rolloverRecommendationId: string) =>
  goto('FundingV3/IRA/RolloverRecommendationSurveyResult', { rolloverRecommendationId }, { replace: true });

/** How the IRA is to be funded: in the flow that led to the quiz, else in a new one, which begins with that question. */
export const backToFundingType = (): Thunk<unknown> => (dispatch, getState) => {
  const state = getState();
  return dispatch(
    isOnStack(state.nav, 'FundingV3/IRA/FundingType')
      ? replaceAll({ routeName: 'FundingV3/AccountPicker' }, { routeName: 'FundingV3/IRA/FundingType' })
      : openFundingFlow('default-funding-flow', { accountId: getFundingState(state).accountId }),
  );
};
