import { lazyScreen } from '../../navigation/lazyScreen';
import type { Screen } from '../../navigation/router/navigator';
import { feeExplainerConfig } from '../Fees/shared/fundingPages';
import { fundingV3IRAConfig, rolloverInvestingConfig } from '../Retirement/shared/fundingPages';
import { type FundingRoute, fundingV3Screens } from './engine/routes.data';

type MakePage = (route: FundingRoute) => Screen;

/** Makes a page of a flow, from this area or another one. The wrapper of all pages is loaded with it. */
const pageOf =
  (load: () => Promise<Screen>): MakePage =>
  (route) =>
    lazyScreen<string>(async () => {
      const [Page, { asFundingPage }] = await Promise.all([load(), import('./FundingUiActionProvider')]);
      return { [route]: asFundingPage(route, Page) };
    }, route);

const page = <Name extends string>(load: () => Promise<Record<Name, Screen>>, name: Name) =>
  pageOf(async () => (await load())[name]);

const sourcePicker = page(() => import('./sourcePicker/SourcePickerScreen'), 'SourcePickerScreen');

const recommendedDeposit = page(
  () => import('./recommendedDeposit/RecommendedDepositScreen'),
  'RecommendedDepositScreen',
);

const shared = { ...fundingV3IRAConfig, ...rolloverInvestingConfig, ...feeExplainerConfig };

const ownPages: Record<Exclude<FundingRoute, keyof typeof shared>, MakePage> = {
  'FundingV3/AccountPicker': page(() => import('./accountPicker/AccountPickerScreen'), 'AccountPickerScreen'),
  'FundingV3/Confirm': page(() => import('./confirm/ConfirmScreen'), 'ConfirmScreen'),
  'FundingV3/PreferenceFork': page(() => import('./preference/PreferenceForkScreen'), 'PreferenceForkScreen'),
  'FundingV3/FrequencyPicker': page(() => import('./frequency/ChooseFrequencyScreen'), 'ChooseFrequencyScreen'),
  'FundingV3/QuickSourceSwitcher': page(() => import('./sourcePicker/SourcePickerScreen'), 'QuickSourceSwitcherScreen'),
  'FundingV3/SourcePicker': sourcePicker,
  'FundingV3/IRA/SourcePicker': sourcePicker,
  'FundingV3/IRA/FundingType': page(() => import('./iraFundingType/FundingTypeScreen'), 'FundingTypeScreen'),
  'FundingV3/InvestmentQuestionnaire/Intro': page(
    () => import('./questionnaire/InvestmentQuestionnaireIntro'),
    'InvestmentQuestionnaireIntro',
  ),
  'FundingV3/InvestmentQuestionnaire/Form': page(
    () => import('./questionnaire/InvestmentQuestionnaireForm'),
    'InvestmentQuestionnaireForm',
  ),
  'FundingV3/InvestmentQuestionnaire/Profile': page(() => import('./questionnaire/RiskProfile'), 'RiskProfile'),
  'FundingV3/Receipt': page(() => import('./receipt/ReceiptScreen'), 'ReceiptScreen'),
  'FundingV3/IntervalFundRisk': page(() => import('./legal/IntervalFundRiskScreen'), 'IntervalFundRiskScreen'),
  'FundingV3/FundingAgreements': page(() => import('./legal/FundingAgreementsScreen'), 'FundingAgreementsScreen'),
  'FundingV3/CryptoLegal': page(() => import('./legal/CryptoLegalScreen'), 'CryptoLegalScreen'),
  'FundingV3/CryptoRiskDisclosure': page(
    () => import('./legal/CryptoRiskDisclosureScreen'),
    'CryptoRiskDisclosureScreen',
  ),
  'FundingV3/AllocationReview': page(
    () => import('./allocationReview/AllocationReviewScreen'),
    'AllocationReviewScreen',
  ),
  'FundingV3/RecommendedDeposit': recommendedDeposit,
  'FundingV3/RolloverInvesting/InvestmentAllocation': recommendedDeposit,
  'MoneyMovements/EnterAmount': page(() => import('./enterAmount/EnterAmountScreen'), 'EnterAmountScreen'),
  'MoneyMovements/LinkBank': page(() => import('./linkBank/LinkBankScreen'), 'LinkBankScreen'),
  'MoneyMovements/ALaCarte': page(() => import('./aLaCarte/ALaCarteScreen'), 'ALaCarteScreen'),
  'MoneyMovements/RecommendedForMe': page(() => import('./recommended/RecommendedForMe'), 'RecommendedForMe'),
  'MoneyMovements/WireTransfer': page(
    () => import('../Activity/shared/wireTransfer/WireTransferScreen'),
    'WireTransferScreen',
  ),
};

const pageMakers = {
  ...Object.fromEntries(Object.entries(shared).map(([route, load]) => [route, pageOf(load)])),
  ...ownPages,
} as Record<FundingRoute, MakePage>;

/** All pages of the funding flows. */
export const pages = Object.fromEntries(fundingV3Screens.map((route) => [route, pageMakers[route](route)])) as Record<
  FundingRoute,
  Screen
>;
