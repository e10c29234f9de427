import { ENABLE_INVESTMENT_QUESTIONNAIRE } from '../../../core/flags/keys';
import { getFeatureFlag, useFeatureFlag } from '../../../core/flags/reads';
import { graphQLClient } from '../../../core/graphql/client';
import {
  FeeExplainerContentDocument,
  ShouldShowInvestmentQuestionnaireDocument,
} from '../../../graphql/generated/operations';
import { getIndividualFundingStrategyKey } from '../shared/readState';
import type { FundingRouteValidator } from './validators/types';

// Checks that ask the service whether a page is needed.

export const checkShowFeeExplainer = async (variables: { accountId: string; singleStrategyKey: string | null }) => {
  const { data } = await graphQLClient.query({ query: FeeExplainerContentDocument, variables });
  const show = data?.feeExplainerContent?.showFeeExplainer;
  if (typeof show !== 'boolean') throw new Error('Missing data');
  return show;
};

export const feeExplainerValidator: FundingRouteValidator = (state) => {
  const { accountId, destinations } = state;
  if (!accountId || !destinations) {
    const keys = destinations?.map(({ destination }) => destination).join();
    throw new Error(`Missing required data: accountId -> ${accountId}, destinations -> ${keys}`);
  }
  return checkShowFeeExplainer({ accountId, singleStrategyKey: getIndividualFundingStrategyKey(state) });
};

export const checkIsInvestmentQuestionnaireEnabled = () => getFeatureFlag(ENABLE_INVESTMENT_QUESTIONNAIRE, false);

export const useIsInvestmentQuestionnaireEnabled = () => useFeatureFlag(ENABLE_INVESTMENT_QUESTIONNAIRE, false);

export const checkShouldShowInvestmentQuestionnare = async (accountId: string) => {
  const { data } = await graphQLClient.query({
    query: ShouldShowInvestmentQuestionnaireDocument,
    variables: { accountId },
  });
  return data?.shouldShowInvestmentQuestionnaire?.shouldShowInvestmentQuestionnaire ?? false;
};

export const investmentQuestonnaireValidator: FundingRouteValidator = ({ accountId }, _, dispatch) => {
  if (!accountId) throw new Error(`Missing required data: accountId -> ${accountId}`);
  return dispatch(checkIsInvestmentQuestionnaireEnabled()) && checkShouldShowInvestmentQuestionnare(accountId);
};
