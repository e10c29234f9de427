import * as core from '../../../core/ports';
import { generalLogger } from '../../../core/reporting/loggers';
import { selectAccountFromAccountList } from '../../../core/store/accountSelectors';
import { type LinkMatcher, segments } from '../../../navigation/links/matcher';
import { lazyScreens } from '../../../navigation/lazyScreen';
import { addressScreens, reducer as address } from '../address/addressState';
import { accountRequestScreens, reducer as accountRequest } from '../corrections/accountRequestState';
import { onboardScreens, reducer as onboard, setOnboardState } from '../onboard/onboardState';
import { reducer as phoneVerification, verifyPhoneScreens } from '../phone/phoneVerificationState';
import { withOnboard } from '../shared/onboard';
import { openAccountScreens, reducer as openAccount } from './openAccountState';

declare module '../../../core/navigation/routes' {
  interface RouteParams
    extends
      WithoutParams<typeof accountRequestScreens>,
      WithoutParams<readonly Exclude<(typeof onboardScreens)[number], 'RiskProfileEditField'>[]> {
    RiskProfileEditField: { field: string; accountId: string; onComplete?: () => void };
  }
}

const loadPages = async () => (await import('./pages')).pages;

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
    main: lazyScreens(loadPages, ['LegalAgreements']),
    account: lazyScreens(loadPages, [...addressScreens, ...verifyPhoneScreens]),
    signedIn: lazyScreens(loadPages, [...openAccountScreens, ...accountRequestScreens]),
  },
  formerRoutes: onboardScreens,
  links: { 6: tryCreateAccount, 12: tryVerifiedEmail },
  fillPorts,
};
