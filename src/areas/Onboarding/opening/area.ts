import * as core from '../../../core/ports';
import { generalLogger } from '../../../core/reporting/loggers';
import { selectAccountFromAccountList } from '../../../core/store/accountSelectors';
import { type LinkMatcher, segments } from '../../../navigation/links/matcher';
import { lazyScreen } from '../../../navigation/lazyScreen';
import type { RouteMap } from '../../../navigation/router/navigator';
import { reducer as address } from '../address/addressState';
import { type accountRequestScreens, reducer as accountRequest } from '../corrections/accountRequestState';
import { onboardScreens, reducer as onboard, setOnboardState } from '../onboard/onboardState';
import { reducer as phoneVerification } from '../phone/phoneVerificationState';
import { withOnboard } from '../shared/onboard';
import { reducer as openAccount } from './openAccountState';

declare module '../../../core/navigation/routes' {
  interface RouteParams
    extends
      WithoutParams<typeof accountRequestScreens>,
      WithoutParams<readonly Exclude<(typeof onboardScreens)[number], 'RiskProfileEditField'>[]> {
    RiskProfileEditField: { field: string; accountId: string; onComplete?: () => void };
  }
}

const LegalAgreements = lazyScreen(() => import('./LegalAgreements'), 'LegalAgreements');

const addressPages: RouteMap = {
  Address: lazyScreen(() => import('../address/Address'), 'Address'),
  AddressConfirm: lazyScreen(() => import('../address/AddressConfirm'), 'AddressConfirm'),
  AddressReConfirm: lazyScreen(() => import('../address/AddressReConfirm'), 'AddressReConfirm'),
};

const phonePages: RouteMap = {
  VerifyPhone: lazyScreen(() => import('../phone/VerifyPhone'), 'VerifyPhone'),
  VerifyPhoneCode: lazyScreen(() => import('../phone/VerifyPhoneCode'), 'VerifyPhoneCode'),
};

const singleQuestions = () => import('./SingleQuestions');
const disclosures = () => import('./Disclosures');
const disclosureDetails = () => import('./DisclosureDetails');

const openAccountPages: RouteMap = {
  OnboardAccountType: lazyScreen(() => import('./AccountTypeScreen'), 'AccountTypeScreen'),
  OnboardIRAType: lazyScreen(() => import('./AccountTypeIRA'), 'AccountTypeIRA'),
  OnboardLegalAgreements: LegalAgreements,
  OnboardAutopopulate: lazyScreen(() => import('./OnboardAutopopulate'), 'OnboardAutopopulate'),
  OnboardCitizenship: lazyScreen(singleQuestions, 'CitizenshipQuestion'),
  OnboardVisaType: lazyScreen(singleQuestions, 'VisaType'),
  OnboardVisaExpiry: lazyScreen(() => import('./VisaExpiry'), 'VisaExpiry'),
  OnboardCitizenshipCountry: lazyScreen(() => import('./CitizenshipCountry'), 'CitizenshipCountry'),
  OnboardCitizenshipFailure: lazyScreen(() => import('./CitizenshipFailure'), 'CitizenshipFailure'),
  OnboardEmployment: lazyScreen(singleQuestions, 'EmploymentStatusQuestion'),
  OnboardEmploymentDetail: lazyScreen(() => import('./EmploymentDetails'), 'EmploymentDetail'),
  ...addressPages,
  OnboardDisclosures: lazyScreen(disclosures, 'CombinedDisclosures'),
  OnboardControl: lazyScreen(disclosures, 'ControlPersonQuestion'),
  OnboardControlDetail: lazyScreen(disclosureDetails, 'ControlPersonDetail'),
  OnboardFirm: lazyScreen(disclosures, 'FirmAffiliationQuestion'),
  OnboardFirmDetail: lazyScreen(disclosureDetails, 'FirmDetail'),
  OnboardPolitical: lazyScreen(disclosures, 'PoliticalQuestion'),
  OnboardPoliticalDetail: lazyScreen(disclosureDetails, 'PoliticalExposureDetail'),
  OnboardSSNDetail: lazyScreen(() => import('./SSN'), 'SSNDetail'),
  OnboardSSN: lazyScreen(() => import('./SSN'), 'SSN'),
  OnboardDOB: lazyScreen(() => import('./DOB'), 'DOB'),
  OnboardConfirmPII: lazyScreen(() => import('./ConfirmPII'), 'ConfirmPII'),
  OnboardEmploymentDetails: lazyScreen(() => import('./EmploymentDetails'), 'EmploymentDetails'),
  OnboardCitizenshipDetails: lazyScreen(() => import('./CitizenshipDetails'), 'CitizenshipDetails'),
  OnboardIdentityDetails: lazyScreen(() => import('./IdentityDetails'), 'IdentityDetails'),
  OnboardGoalRetirementAge: lazyScreen(singleQuestions, 'GoalRetirementAge'),
};

const correctionPages: RouteMap = {
  AccountRequestSummary: lazyScreen(() => import('../corrections/AccountRequestSummary'), 'AccountRequestSummary'),
  AccountRequestIssue: lazyScreen(() => import('../corrections/AccountRequestIssue'), 'AccountRequestIssue'),
};

export const tryCreateAccount: LinkMatcher = ({ route }) => {
  const [area, type] = segments(route);
  return area === 'create-account' && (type === 'individual' || type === 'ira')
    ? core.startAccountOpeningForOnboarding(type)
    : null;
};

const tryVerifiedEmail: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'verified-email' ? withOnboard((code) => code.onboard.checkVerificationEmail()) : null;

const fillPorts = () => {
  core.startAccountOpeningForOnboarding.fill((type) =>
    withOnboard((code) => code.onboard.startAccountOpeningForOnboarding(type)),
  );
  core.createOrContinue.fill((type) => withOnboard((code) => code.onboard.createOrContinue(type)));
  core.continueOnboarding.fill(() => withOnboard((code) => code.onboard.continue()));
  core.setSpecialOnboardFlow.fill((flow) => withOnboard((code) => code.onboard.setSpecialOnboardFlow(flow)));
  core.forceOnboarding.fill((force) => (dispatch) => {
    generalLogger.log('Setting forceOnboarding to ', force);
    dispatch(setOnboardState('forceOnboarding', force));
  });
  core.shouldForceOnboarding.fill((state) => state.onboard.forceOnboarding);
  core.selectOnboardingAccountId.fill((accountId) => setOnboardState('selectedAccountId', accountId));
  core.getOnboardingAccount.fill((state) => selectAccountFromAccountList(state.onboard.selectedAccountId, state));
};

/** Opening an account, from the first question to the corrections of what was sent. */
export const opening = {
  slices: {
    accountRequest: { at: 3, reducer: accountRequest },
    address: { at: 5, reducer: address },
    phoneVerification: { at: 15, reducer: phoneVerification },
    onboard: { at: 21, reducer: onboard },
    openAccount: { at: 22, reducer: openAccount },
  },
  routes: {
    main: { LegalAgreements },
    account: { ...addressPages, ...phonePages },
    signedIn: { ...openAccountPages, ...correctionPages },
  },
  formerRoutes: onboardScreens,
  links: { 6: tryCreateAccount, 12: tryVerifiedEmail },
  fillPorts,
};
