import { goToPortfolioRecommendation, gotoSignedIn } from '../../core/navigation/places';
import * as core from '../../core/ports';
import type { Thunk } from '../../core/store/types';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import * as navigation from '../../navigation/ports';
import * as uiAction from '../../sdui/uiAction/ports';
import { customActions } from './customActions';
import { startFundingFlow } from './shared/startFundingFlow';
import type { Area } from '../area';
import { notBuiltPages, notBuiltSlice } from '../notBuilt';

const under = <Prefix extends string, Name extends string>(prefix: Prefix, names: Name[]) =>
  names.map((name) => `${prefix}/${name}` as const);

const fundingV3IRAScreens = [
  ...under('FundingV3/IRA', [
    'ContributionYear',
    'FundingType',
    'SourcePicker',
    'RolloverDirectIRA',
    'RolloverDirect401k',
    'RolloverEmployment',
    'RolloverEmployed',
    'RolloverExecutionType',
    'RolloverRetirementType',
    'RolloverIndirect',
    'RolloverMismatch',
    'RolloverType',
    'RolloverWire',
    'RolloverSuccess',
    'RolloverIntro',
    'RolloverRecommendationSurvey',
    'RolloverRecommendationSurveyIntro',
    'RolloverRecommendationSurveyResult',
    'RolloverRecommendationWebRedirect',
  ]),
  'Rollover/Providers',
  ...under('FundingV3/IRA', [
    'RolloverExternalAccountSelector',
    'RolloverExpressAccountSelector',
    'Rollover401kExternalFundsType',
  ]),
] as const;

const fundingV3RIScreens = under('FundingV3/RolloverInvesting', [
  'InvestmentAllocation',
  'RiskProfile/Intro',
  'RiskProfile/RiskLevel',
  'RiskProfile/TimeHorizon',
]);

const fundingV3Screens = [
  ...under('FundingV3', [
    'AccountPicker',
    'AllocationReview',
    'PreferenceFork',
    'FrequencyPicker',
    'Confirm',
    'CryptoLegal',
    'CryptoRiskDisclosure',
    'FeeExplainer/VelorPlatformFees',
    'FeeExplainer/PlatformFeesSummary',
    'FeeExplainer/FAQ',
    'FeeExplainer/FeesInInvestment',
    'FundingAgreements',
    'IntervalFundRisk',
    'InvestmentQuestionnaire/Intro',
    'InvestmentQuestionnaire/Form',
    'InvestmentQuestionnaire/Profile',
    'QuickSourceSwitcher',
    'Receipt',
    'RecommendedDeposit',
    'SourcePicker',
  ]),
  ...under('MoneyMovements', ['ALaCarte', 'WireTransfer', 'RecommendedForMe', 'EnterAmount', 'LinkBank']),
  ...fundingV3IRAScreens,
  ...fundingV3RIScreens,
] as const;

const recommendationScreens = ['PortfolioRecommendation/Intro'] as const;

const startDefaultFlow = () => startFundingFlow('default-funding-flow');

const startInvesting: Thunk<unknown> = (dispatch) => {
  dispatch(gotoSignedIn());
  return dispatch(startDefaultFlow());
};

const tryDiversify: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'diversify' && page === 'info' ? goToPortfolioRecommendation() : null;
};

const tryInvest: LinkMatcher = ({ route }) => (segments(route)[0] === 'invest' ? startInvesting : null);

const tryTargetPortfolio: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'target-portfolio' ? startDefaultFlow() : null;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof fundingV3Screens> {
    'PortfolioRecommendation/Intro': { previousScreen: string };
  }
}

export const funding: Area = {
  name: 'Funding',
  slices: { fundingV3: notBuiltSlice(37) },
  routes: {
    tabs: notBuiltPages(['Add']),
    signedIn: { ...notBuiltPages(recommendationScreens), ...notBuiltPages(fundingV3Screens) },
  },
  links: { 7: tryDiversify, 22: tryInvest, 31: tryTargetPortfolio },
  customActions,
  fillPorts: () => {
    core.getFlowTypeForAnalytics.fill(() => undefined);
    navigation.startFundingFlow.fill(startFundingFlow);
    uiAction.startSduiFundingFlow.fill(startFundingFlow);
  },
};
