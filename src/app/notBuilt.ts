import { SUPPORT_URL } from '../core/links';
import { goto } from '../core/navigation/commands';
import type { Params } from '../core/navigation/types';
import * as ports from '../core/ports';
import type { StoreState, Thunk } from '../core/store/types';
import * as design from '../design/ports';
import { MagicMomentProvider } from '../navigation/slots';
import { openLink } from '../navigation/openLink';
import * as web from '../navigation/web/ports';
import { showAlert } from '../platform/alert';
import * as account from '../screens/Account/ports';
import * as atoms from '../sdui/atoms/ports';
import * as home from '../screens/Home/ports';

// What areas that do not exist yet are asked for. A load ends at once, a read answers what an empty list would,
// a command opens the page that is missing. Each line goes when its area comes.

const openAccount = () => goto('OnboardAccountType');
const nothing = () => () => undefined;
const load = (): Thunk<Promise<void>> => async () => {};

/** For what has no page of its own: a press never goes without an answer. */
export const tellNotBuilt = (what: string) => (): Thunk => () => showAlert(`${what} is not built yet.`);
const openChat = tellNotBuilt('The chat');

let isOnboardingForced = false;

export const fillNotBuilt = () => {
  ports.startAccountOpeningForOnboarding.fill(openAccount);
  ports.createOrContinue.fill(openAccount);
  ports.continueOnboarding.fill(openAccount);
  ports.forceOnboarding.fill((force) => () => (isOnboardingForced = force));
  ports.shouldForceOnboarding.fill(() => isOnboardingForced);
  ports.setSpecialOnboardFlow.fill(nothing);
  ports.selectOnboardingAccountId.fill(nothing);
  ports.getOnboardingAccount.fill(() => null);
  ports.gotoAddBank.fill(() => goto('BankingPlaidStart'));
  ports.getRecurring.fill(() => []);
  ports.enablePush.fill(async () => {});
  ports.getCRM.fill(async () => ({
    authenticate: load,
    logout: async () => {},
    updateUserAttributes: load,
  }));
  ports.setSuccessSummary.fill(nothing);
  ports.getFlowTypeForAnalytics.fill(() => undefined);

  design.openChat.fill(openChat);
  design.ApiAnnouncement.fill(() => null);
  account.getReferralStrategyKey.fill(() => undefined);
  account.gotoClaimStep.fill(() => startFundingFlow('default-funding-flow'));
  web.startFundingFlow.fill(startFundingFlow);
  web.goToWithdraw.fill(() => goto('MoneyMovements/Withdraw'));
  MagicMomentProvider.fill(({ children }) => children);
  home.DailyMarketCommentary.fill(() => null);
  home.DailyBenchmarkComparison.fill(() => null);
  home.TopMoversFeature.fill(() => null);
  home.openNewChat.fill(openChat);
  home.gotoStrategy.fill(gotoStrategy);
  home.startFundingFlow.fill(startFundingFlow);
  home.useMagicMomentChapter.fill(() => ({ chapter: null }));
  home.useGoToMagicMomentChapter.fill(() => () => {});
  home.openHelpCenter.fill(() => openLink(SUPPORT_URL));
  atoms.ControlledVideo.fill(() => null);
  atoms.PlayButtonChip.fill(() => null);
  atoms.StrategySummaries.fill(() => null);
  atoms.useContentInteractionContextTrackTap.fill(() => () => {});
};

// Onboarding
export const fetchAccountRequestForCurrent = load;
export const clearAccountRequest = nothing;
export const checkVerificationEmail = () => goto('VerifyEmail');
export const verifyEmail = (_email: string, _token: string) => goto('VerifyEmail');

// Strategies
export const fetchStrategyInfoSlim = load;
export const isStrategyKeyValid = (_state: StoreState, strategyKey: string) => strategyKey === 'cash';
export const gotoStrategy = (strategyKey: string, params: Params = {}) =>
  strategyKey === 'cash' ? goto('Strategy/CashV2', params) : goto('Strategy', { strategyKey, ...params });

// Funding
export const startFundingFlow = (_flowType: string, _state: Params = {}) => goto('FundingV3/AccountPicker');
export const getFundingState = (_state: StoreState): { accountId?: string; ira?: { rolloverType?: string } } => ({});

// Banks
export const fetchRecurringTransfers = load;
export const resetRecurringTransfers = nothing;
export const gotoVerifyMicroDeposit = () => goto('BankingMicroDepositConfirm');

// Referrals
export const fetchReferrals = load;
export const loadGifts = load;
export const handleDeepLinkToReward = (_rewardId?: string) => goto('ReferralDashboard');

// Support
export const closeChat = load;
