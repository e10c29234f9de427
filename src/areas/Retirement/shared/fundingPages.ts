import type { Screen } from '../../../navigation/router/navigator';

type Load = () => Promise<Screen>;

const questions = () => import('../questions/questions');
const selectors = () => import('../accountPages/selectors');

/** Pages of a funding flow that fund an IRA or roll over an external retirement account. */
export const fundingV3IRAConfig = {
  'FundingV3/IRA/ContributionYear': async () => (await import('../questions/ContributionYear')).ContributionYear,
  'FundingV3/IRA/RolloverRetirementType': async () => (await questions()).RolloverRetirementType,
  'FundingV3/IRA/RolloverType': async () => (await questions()).RolloverType,
  'FundingV3/IRA/RolloverEmployment': async () => (await questions()).RolloverEmployment,
  'FundingV3/IRA/RolloverExecutionType': async () => (await questions()).RolloverExecutionType,
  'FundingV3/IRA/RolloverIndirect': async () => (await questions()).RolloverIndirect,
  'FundingV3/IRA/RolloverEmployed': async () => (await import('../questions/RolloverEmployed')).RolloverEmployed,
  'FundingV3/IRA/RolloverDirectIRA': async () => (await import('../questions/RolloverDirectIRA')).RolloverDirectIRA,
  'FundingV3/IRA/RolloverDirect401k': async () => (await import('../questions/RolloverDirect401k')).RolloverDirect401k,
  'FundingV3/IRA/RolloverWire': async () => (await import('../questions/RolloverWire')).RolloverWire,
  'FundingV3/IRA/RolloverMismatch': async () => (await import('../questions/RolloverMismatch')).RolloverMismatch,
  'FundingV3/IRA/RolloverSuccess': async () => (await import('../questions/RolloverSuccess')).RolloverSuccess,
  'FundingV3/IRA/RolloverIntro': async () => (await import('../pages/RolloverIntro')).RolloverIntro,
  'Rollover/Providers': async () => (await import('../pages/IRAProviders')).IRAProviders,
  'FundingV3/IRA/RolloverRecommendationSurveyIntro': async () =>
    (await import('../quiz/RolloverRecommendationSurveyIntro')).RolloverRecommendationSurveyIntro,
  'FundingV3/IRA/RolloverRecommendationSurvey': async () =>
    (await import('../quiz/RolloverRecommendationSurvey')).RolloverRecommendationSurvey,
  'FundingV3/IRA/RolloverRecommendationSurveyResult': async () =>
    (await import('../quiz/RolloverRecommendationSurveyResult')).RolloverRecommendationSurveyResult,
  'FundingV3/IRA/RolloverExternalAccountSelector': async () => (await selectors()).RolloverExternalAccountSelector,
  'FundingV3/IRA/Rollover401kExternalFundsType': async () => (await selectors()).Rollover401kExternalFundsType,
  'FundingV3/IRA/RolloverExpressAccountSelector': async () =>
    (await import('../accountPages/RolloverExpressAccountSelector')).RolloverExpressAccountSelector,
  'FundingV3/IRA/RolloverRecommendationWebRedirect': async () =>
    (await import('../accountPages/RolloverRecommendationWebRedirect')).RolloverRecommendationWebRedirect,
} satisfies Record<string, Load>;

const riskProfile = () => import('../investing/riskProfile');

/** Updates the risk profile before rolled-over cash is invested. */
export const rolloverInvestingConfig = {
  'FundingV3/RolloverInvesting/RiskProfile/Intro': async () =>
    (await riskProfile()).RolloverInvestingRiskProfileIntroScreen,
  'FundingV3/RolloverInvesting/RiskProfile/TimeHorizon': async () =>
    (await riskProfile()).RolloverInvestingRiskProfileTimeHorizonScreen,
  'FundingV3/RolloverInvesting/RiskProfile/RiskLevel': async () =>
    (await riskProfile()).RolloverInvestingRiskProfileRiskLevelScreen,
} satisfies Record<string, Load>;
