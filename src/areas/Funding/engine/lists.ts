import { A_LA_CARTE, RECOMMENDED_FOR_ME } from '../../../core/flags/keys';
import { getFeatureFlag } from '../../../core/flags/reads';
import type { Thunk } from '../../../core/store/types';
import type { FundingFlowType } from '../shared/fundingState';
import type { ListedRoute } from './validators';

// The order of each flow's pages. Validators decide which of them are shown. Each list ends with the receipt.

export const getIRAFlow = (): ListedRoute[] => [
  'FundingV3/IRA/FundingType',
  'FundingV3/IRA/RolloverRetirementType',
  'FundingV3/IRA/RolloverType',
  'FundingV3/IRA/RolloverEmployment',
  'FundingV3/IRA/RolloverEmployed',
  'FundingV3/IRA/RolloverMismatch',
  'FundingV3/IRA/RolloverExecutionType',
  'FundingV3/IRA/RolloverDirect401k',
  'FundingV3/IRA/RolloverDirectIRA',
  'FundingV3/IRA/RolloverIndirect',
  'FundingV3/IRA/RolloverWire',
  'FundingV3/IRA/RolloverSuccess',
];

const feeExplainer: ListedRoute[] = ['FundingV3/FeeExplainer/VelorPlatformFees', 'FundingV3/FeeExplainer/FAQ'];

const legalAndConfirm: ListedRoute[] = [
  'FundingV3/IntervalFundRisk',
  'FundingV3/FundingAgreements',
  'FundingV3/CryptoLegal',
  'FundingV3/Confirm',
  'FundingV3/Receipt',
];

export const getDefaultFundingFlow = (): Thunk<ListedRoute[]> => (dispatch) => [
  'FundingV3/AccountPicker',
  ...getIRAFlow(),
  'FundingV3/PreferenceFork',
  'MoneyMovements/EnterAmount',
  'FundingV3/FrequencyPicker',
  'FundingV3/InvestmentQuestionnaire/Intro',
  'FundingV3/InvestmentQuestionnaire/Form',
  'FundingV3/InvestmentQuestionnaire/Profile',
  'FundingV3/QuickSourceSwitcher',
  'FundingV3/SourcePicker',
  dispatch(getFeatureFlag(RECOMMENDED_FOR_ME, false))
    ? 'MoneyMovements/RecommendedForMe'
    : 'FundingV3/RecommendedDeposit',
  dispatch(getFeatureFlag(A_LA_CARTE, false)) ? 'MoneyMovements/ALaCarte' : 'FundingV3/AllocationReview',
  'MoneyMovements/LinkBank',
  ...feeExplainer,
  ...legalAndConfirm,
];

export const getEditRecurringFlow = (): ListedRoute[] => [
  ...getIRAFlow(),
  'FundingV3/SourcePicker',
  'FundingV3/FrequencyPicker',
  'MoneyMovements/ALaCarte',
  'MoneyMovements/LinkBank',
  ...legalAndConfirm,
];

export const getSingleStrategyFlow = (): Thunk<ListedRoute[]> => () => [
  'FundingV3/AccountPicker',
  ...getIRAFlow(),
  'MoneyMovements/EnterAmount',
  'MoneyMovements/LinkBank',
  'FundingV3/QuickSourceSwitcher',
  'FundingV3/SourcePicker',
  ...feeExplainer,
  ...legalAndConfirm,
];

export const getRolloverInvestingFlow = (): ListedRoute[] => [
  'FundingV3/RolloverInvesting/RiskProfile/Intro',
  'FundingV3/RolloverInvesting/RiskProfile/TimeHorizon',
  'FundingV3/RolloverInvesting/RiskProfile/RiskLevel',
  'FundingV3/RolloverInvesting/InvestmentAllocation',
  'FundingV3/AllocationReview',
  ...legalAndConfirm,
];

const flows: Record<FundingFlowType, Thunk<ListedRoute[]>> = {
  'default-funding-flow': getDefaultFundingFlow(),
  'edit-recurring-flow': getEditRecurringFlow,
  'single-strategy-flow': getSingleStrategyFlow(),
  'rollover-investing-flow': getRolloverInvestingFlow,
};

export const isFundingFlowType = (flowType: string): flowType is FundingFlowType => Object.hasOwn(flows, flowType);

/** Built again for each step, so that changed flags count from the next step on. */
export const getFundingV3Flow =
  (flowType: string): Thunk<ListedRoute[]> =>
  (dispatch) => {
    if (!isFundingFlowType(flowType)) throw new Error('unexpected type');
    return dispatch(flows[flowType]);
  };
