import { graphQLClient } from '../../core/graphql/client';
import { gotoDocumentsUpload } from '../../core/navigation/places';
import type { NoParams } from '../../core/navigation/routes';
import * as corePorts from '../../core/ports';
import { generalLogger } from '../../core/reporting/loggers';
import { selectAccountFromAccountList } from '../../core/store/accountSelectors';
import type { IdvRequirement } from '../../graphql/generated/schema';
import { lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { Navigator, RouteMap } from '../../navigation/router/navigator';
import * as uiAction from '../../sdui/uiAction/ports';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { addressScreens, reducer as address } from './address/addressState';
import { accountRequestScreens, reducer as accountRequest } from './corrections/accountRequestState';
import { reducer as documents } from './documents/documentsState';
import { reducer as onboardV2 } from './joining/onboardV2State';
import type { onboardV2Screens } from './joining/screens';
import './joining/steps';
import { onboardScreens, reducer as onboard, setOnboardState } from './older/onboardState';
import { openAccountScreens, reducer as openAccount } from './opening/openAccountState';
import { reducer as phoneVerification, verifyPhoneScreens } from './phone/phoneVerificationState';
import { continueOnboardV2, withOnboardV2 } from './shared/continueOnboardV2';
import { forgetPictures } from './shared/identity/forgetPictures';
import { withOnboard } from './shared/onboard';
import { reducer as riskProfile } from './shared/riskProfileState';

/** Document details from the list. The service can open these pages, too, and may omit some. */
type DocumentParams = { name?: string | null; title?: string | null; type: IdvRequirement };

declare module '../../core/navigation/routes' {
  interface RouteParams
    extends
      WithoutParams<typeof accountRequestScreens>,
      WithoutParams<readonly Exclude<(typeof onboardScreens)[number], 'RiskProfileEditField'>[]>,
      WithoutParams<typeof onboardV2Screens> {
    RiskProfileEditField: { field: string; accountId: string; onComplete?: () => void };
    __OnboardV2: NoParams;
    'Upload/RequiredList': NoParams;
    'Upload/RequiredUpload': DocumentParams;
    'Upload/SignDocument': DocumentParams & {
      content: { description?: string | null; agreeStatements?: readonly string[] | null };
    };
    'Upload/RequiredDocsPopup': NoParams;
  }
}

const later = lazyFrom(() => import('./later'));
const openingPages = async () => (await import('./opening/pages')).pages;
const joiningPages = async () => (await import('./joining/pages')).pages;

const stackOf = (initial: string, routes: RouteMap): Navigator => ({ kind: 'stack', initial, routes });

const newInvestors: Navigator = {
  kind: 'switch',
  initial: 'OnboardV2Phone',
  routes: {
    OnboardV2Phone: stackOf(
      'PhoneNumberEntry',
      lazyScreens(joiningPages, ['PhoneNumberEntry', 'PhoneNumberVerification']),
    ),
    ...lazyScreens(joiningPages, ['RegisterBirthday', 'PushNotifications', 'OnboardingChapterIntro']),
    __OnboardingChapter: stackOf('OnboardingChapter', lazyScreens(joiningPages, ['OnboardingChapter'])),
    ...lazyScreens(joiningPages, [
      'VerifyEmail',
      'OnboardingInitialFunding',
      'OnboardingInitialCashFunding',
      'OnboardingInitialMenuFunding',
      'OnboardingInvest',
      'ExploreStrategies',
    ]),
  },
};

const tryCreateAccount: LinkMatcher = ({ route }) => {
  const [area, type] = segments(route);
  return area === 'create-account' && (type === 'individual' || type === 'ira')
    ? corePorts.startAccountOpeningForOnboarding(type)
    : null;
};

const tryVerifiedEmail: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'verified-email' ? withOnboard((code) => code.onboard.checkVerificationEmail()) : null;

const tryDocuments: LinkMatcher = ({ route }) => (segments(route)[0] === 'documents' ? gotoDocumentsUpload() : null);

const tryEmailVerify: LinkMatcher = ({ route, params }) => {
  const [area, page] = segments(route);
  const { email, token } = params ?? {};
  if (area !== 'user' || page !== 'verify' || typeof email !== 'string' || typeof token !== 'string') return null;
  return email && token ? withOnboardV2((code) => code.onboardV2.verifyEmail(email, token)) : null;
};

export const onboarding: Area = {
  name: 'Onboarding',
  slices: {
    accountRequest,
    address,
    phoneVerification,
    onboard,
    openAccount,
    riskProfile,
    onboardV2,
    documents,
  },
  routes: {
    main: lazyScreens(openingPages, ['LegalAgreements']),
    account: {
      ...lazyScreens(openingPages, addressScreens),
      ...lazyScreens(async () => (await import('./phone/pages')).pages, verifyPhoneScreens),
    },
    signedIn: {
      ...lazyScreens(openingPages, openAccountScreens),
      ...lazyScreens(async () => (await import('./corrections/pages')).pages, accountRequestScreens),
      ...lazyScreens(
        async () => (await import('./documents/pages')).pages,
        ['Upload/RequiredList', 'Upload/RequiredUpload', 'Upload/SignDocument', 'Upload/RequiredDocsPopup'],
      ),
      __OnboardV2: newInvestors,
    },
  },
  formerRoutes: onboardScreens,
  drawers: { verifyAccount: later('VerifyAccountDrawer') },
  customActions: {
    CONTINUE_ONBOARDING: { run: () => continueOnboardV2() },
    NAVIGATE_RETIREMENT_START: { run: () => corePorts.startAccountOpeningForOnboarding('ira') },
  },
  links: { 6: tryCreateAccount, 12: tryVerifiedEmail, 21: tryDocuments, 34: tryEmailVerify },
  fillPorts: () => {
    corePorts.startAccountOpeningForOnboarding.fill((type) =>
      withOnboard((code) => code.onboard.startAccountOpeningForOnboarding(type)),
    );
    corePorts.createOrContinue.fill((type) => withOnboard((code) => code.onboard.createOrContinue(type)));
    corePorts.continueOnboarding.fill(() => withOnboard((code) => code.onboard.continue()));
    corePorts.setSpecialOnboardFlow.fill((flow) => withOnboard((code) => code.onboard.setSpecialOnboardFlow(flow)));
    corePorts.forceOnboarding.fill((force) => (dispatch) => {
      generalLogger.log('Setting forceOnboarding to ', force);
      dispatch(setOnboardState('forceOnboarding', force));
    });
    corePorts.shouldForceOnboarding.fill((state) => state.onboard.forceOnboarding);
    corePorts.selectOnboardingAccountId.fill((accountId) => setOnboardState('selectedAccountId', accountId));
    corePorts.getOnboardingAccount.fill((state) =>
      selectAccountFromAccountList(state.onboard.selectedAccountId, state),
    );
    uiAction.isFetchingOnboardingState.fill((state) => state.onboardV2.isFetchingOnboardingState);
    // Runs at each log-out.
    graphQLClient.onClearStore(forgetPictures);
  },
};
