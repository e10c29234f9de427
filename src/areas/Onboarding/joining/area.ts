import { gotoDocumentsUpload } from '../../../core/navigation/places';
import { laterActions } from '../../../core/store/laterActions';
import { type LinkMatcher, segments } from '../../../navigation/links/matcher';
import { lazyScreen } from '../../../navigation/lazyScreen';
import type { Navigator, RouteMap } from '../../../navigation/router/navigator';
import * as uiAction from '../../../sdui/uiAction/ports';
import { notBuiltPages } from '../../notBuilt';
import { documents } from '../documents/area';
import { reducer as riskProfile } from '../shared/riskProfileState';
import { reducer as onboardV2Slice } from './onboardV2State';
import type { onboardV2Screens } from './screens';
import './steps';

const stackOf = (initial: string, routes: RouteMap): Navigator => ({ kind: 'stack', initial, routes });

const initialFunding = () => import('./funding/InitialFunding');

const onboardV2: Navigator = {
  kind: 'switch',
  initial: 'OnboardV2Phone',
  routes: {
    OnboardV2Phone: stackOf('PhoneNumberEntry', {
      PhoneNumberEntry: lazyScreen(() => import('./PhoneNumberEntry'), 'PhoneNumberEntry'),
      PhoneNumberVerification: lazyScreen(() => import('./PhoneNumberVerification'), 'PhoneNumberVerification'),
    }),
    RegisterBirthday: lazyScreen(() => import('./RegisterBirthday'), 'RegisterBirthday'),
    PushNotifications: lazyScreen(() => import('./PushNotificationsScreen'), 'PushNotificationsScreen'),
    OnboardingChapterIntro: lazyScreen(() => import('./chapter/ChapterIntro'), 'ChapterIntro'),
    __OnboardingChapter: stackOf('OnboardingChapter', {
      OnboardingChapter: lazyScreen(() => import('./chapter/OnboardingChapterScreen'), 'OnboardingChapterScreen'),
    }),
    VerifyEmail: lazyScreen(() => import('./VerifyEmail'), 'VerifyEmail'),
    OnboardingInitialFunding: lazyScreen(initialFunding, 'OnboardingInitialFunding'),
    OnboardingInitialCashFunding: lazyScreen(initialFunding, 'OnboardingInitialCashFunding'),
    OnboardingInitialMenuFunding: lazyScreen(initialFunding, 'OnboardingInitialMenuFunding'),
    ...notBuiltPages(['ExploreStrategies']),
    OnboardingInvest: lazyScreen(() => import('./funding/Invest'), 'Invest'),
  },
};

const tryDocuments: LinkMatcher = ({ route }) => (segments(route)[0] === 'documents' ? gotoDocumentsUpload() : null);

const withOnboardV2 = laterActions(() => import('./onboardV2'));

const tryEmailVerify: LinkMatcher = ({ route, params }) => {
  const [area, page] = segments(route);
  const { email, token } = params ?? {};
  if (area !== 'user' || page !== 'verify' || typeof email !== 'string' || typeof token !== 'string') return null;
  return email && token ? withOnboardV2((code) => code.onboardV2.verifyEmail(email, token)) : null;
};

declare module '../../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof onboardV2Screens> {
    __OnboardV2: NoParams;
  }
}

/** The chapters that the service leads new investors through, and the documents that it asks for. */
export const joining = {
  slices: {
    riskProfile: { at: 28, reducer: riskProfile },
    onboardV2: { at: 36, reducer: onboardV2Slice },
    ...documents.slices,
  },
  routes: { signedIn: { ...documents.pages, __OnboardV2: onboardV2 } },
  links: { 21: tryDocuments, 34: tryEmailVerify },
  fillPorts: () => {
    documents.fillPorts();
    uiAction.isFetchingOnboardingState.fill((state) => state.onboardV2.isFetchingOnboardingState);
  },
};
