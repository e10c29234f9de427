import { goto } from '../../core/navigation/commands';
import { gotoDocumentsUpload, gotoSignedIn } from '../../core/navigation/places';
import * as core from '../../core/ports';
import { createPinScreens } from '../../core/signIn/createPinState';
import type { Thunk } from '../../core/store/types';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { Navigator } from '../../navigation/router/navigator';
import * as uiAction from '../../sdui/uiAction/ports';
import type { Area } from '../area';
import { notBuiltPages, notBuiltSlice } from '../notBuilt';

const addressScreens = ['Address', 'AddressConfirm', 'AddressReConfirm'] as const;
const verifyPhoneScreens = ['VerifyPhone', 'VerifyPhoneCode'] as const;
const riskProfileScreens = ['RiskProfileEditField'] as const;
const accountRequestScreens = ['AccountRequestSummary', 'AccountRequestIssue'] as const;
const uploadScreens = [
  'Upload/RequiredList',
  'Upload/RequiredUpload',
  'Upload/SignDocument',
  'Upload/RequiredDocsPopup',
] as const;

const openAccountScreens = [
  'OnboardAccountType',
  ...addressScreens,
  'OnboardAutopopulate',
  'OnboardCitizenship',
  'OnboardCitizenshipCountry',
  'OnboardCitizenshipFailure',
  'OnboardConfirmPII',
  'OnboardControl',
  'OnboardControlDetail',
  'OnboardDisclosures',
  'OnboardDOB',
  'OnboardEmployment',
  'OnboardEmploymentDetail',
  'OnboardFirm',
  'OnboardFirmDetail',
  'OnboardIRAType',
  'OnboardLegalAgreements',
  'OnboardPolitical',
  'OnboardPoliticalDetail',
  'OnboardSSN',
  'OnboardSSNDetail',
  'OnboardVisaExpiry',
  'OnboardVisaType',
  'OnboardCitizenshipDetails',
  'OnboardEmploymentDetails',
  'OnboardIdentityDetails',
  'OnboardGoalRetirementAge',
] as const;

const initialFundingScreens = [
  'OnboardingInitialFunding',
  'OnboardingInitialCashFunding',
  'OnboardingInitialMenuFunding',
] as const;

// Many of these have no page any more: going there changes nothing.
const onboardScreens = [
  'OnboardGiftsDelight',
  'OnboardGiftsCheckin',
  'OnboardGiftComplete',
  'OnboardPromoDelight',
  'OnboardPromoCheckin',
  'OnboardPromoComplete',
  'OnboardVerify',
  'OnboardPush',
  'OnboardAttribution',
  ...createPinScreens,
  'OnboardAccountCheckin',
  'OnboardSelectAccountToContinue',
  ...openAccountScreens,
  ...verifyPhoneScreens,
  'OnboardRiskProfileCheckin',
  'OnboardStrategyPreview',
  'OnboardCryptoOptIn',
  'OnboardCryptoLegal',
  ...riskProfileScreens,
  'OnboardFundingCheckin',
  ...initialFundingScreens,
  'OnboardDone',
] as const;

const phoneScreens = ['PhoneNumberEntry', 'PhoneNumberVerification'] as const;

const onboardV2Screens = [
  '__OnboardingChapter',
  'OnboardingChapter',
  ...phoneScreens,
  'RegisterBirthday',
  'PushNotifications',
  'VerifyEmail',
  ...initialFundingScreens,
  'ExploreStrategies',
  'OnboardingInvest',
] as const;

const stackOf = (initial: string, names: readonly string[]): Navigator => ({
  kind: 'stack',
  initial,
  routes: notBuiltPages(names),
});

const onboardV2: Navigator = {
  kind: 'switch',
  initial: 'OnboardV2Phone',
  routes: {
    OnboardV2Phone: stackOf('PhoneNumberEntry', phoneScreens),
    ...notBuiltPages(['RegisterBirthday', 'PushNotifications', 'OnboardingChapterIntro']),
    __OnboardingChapter: stackOf('OnboardingChapter', ['OnboardingChapter']),
    ...notBuiltPages(['VerifyEmail', ...initialFundingScreens, 'ExploreStrategies', 'OnboardingInvest']),
  },
};

export const tryCreateAccount: LinkMatcher = ({ route }) => {
  const [area, type] = segments(route);
  return area === 'create-account' && (type === 'individual' || type === 'ira')
    ? core.startAccountOpeningForOnboarding(type)
    : null;
};

const tryVerifiedEmail: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'verified-email' ? goto('VerifyEmail') : null;

const tryDocuments: LinkMatcher = ({ route }) => (segments(route)[0] === 'documents' ? gotoDocumentsUpload() : null);

const tryEmailVerify: LinkMatcher = ({ route, params }) => {
  const [area, page] = segments(route);
  const { email, token } = params ?? {};
  if (area !== 'user' || page !== 'verify' || typeof email !== 'string' || typeof token !== 'string') return null;
  const verify: Thunk<unknown> = (dispatch) => {
    dispatch(gotoSignedIn());
    return dispatch(goto('VerifyEmail'));
  };
  return email && token ? verify : null;
};

let isForced = false;

const fillPorts = () => {
  const openAccount = () => goto('OnboardAccountType');
  const nothing = () => () => undefined;
  core.startAccountOpeningForOnboarding.fill(openAccount);
  core.createOrContinue.fill(openAccount);
  core.continueOnboarding.fill(openAccount);
  core.forceOnboarding.fill((force) => () => (isForced = force));
  core.shouldForceOnboarding.fill(() => isForced);
  core.setSpecialOnboardFlow.fill(nothing);
  core.selectOnboardingAccountId.fill(nothing);
  core.getOnboardingAccount.fill(() => null);
  uiAction.isFetchingOnboardingState.fill(() => false);
};

declare module '../../core/navigation/routes' {
  interface RouteParams
    extends
      WithoutParams<typeof accountRequestScreens>,
      WithoutParams<typeof uploadScreens>,
      WithoutParams<typeof onboardScreens>,
      WithoutParams<typeof onboardV2Screens> {
    __OnboardV2: NoParams;
  }
}

export const onboarding: Area = {
  name: 'Onboarding',
  slices: {
    accountRequest: notBuiltSlice(3),
    address: notBuiltSlice(5),
    phoneVerification: notBuiltSlice(15),
    onboard: notBuiltSlice(21),
    openAccount: notBuiltSlice(22),
    riskProfile: notBuiltSlice(28),
    onboardV2: notBuiltSlice(36),
  },
  routes: {
    main: notBuiltPages(['LegalAgreements']),
    account: notBuiltPages([...addressScreens, ...verifyPhoneScreens]),
    signedIn: {
      ...notBuiltPages(openAccountScreens),
      ...notBuiltPages(accountRequestScreens),
      ...notBuiltPages(uploadScreens),
      __OnboardV2: onboardV2,
    },
  },
  formerRoutes: onboardScreens,
  customActions: {
    CONTINUE_ONBOARDING: { run: () => core.continueOnboarding() },
    NAVIGATE_RETIREMENT_START: { run: () => core.startAccountOpeningForOnboarding('ira') },
  },
  links: { 6: tryCreateAccount, 12: tryVerifiedEmail, 21: tryDocuments, 34: tryEmailVerify },
  fillPorts,
};
