import { goto } from '../../../core/navigation/commands';
import { gotoDocumentsUpload, gotoSignedIn } from '../../../core/navigation/places';
import type { Thunk } from '../../../core/store/types';
import { type LinkMatcher, segments } from '../../../navigation/links/matcher';
import type { Navigator } from '../../../navigation/router/navigator';
import * as uiAction from '../../../sdui/uiAction/ports';
import { notBuiltPages, notBuiltSlice } from '../../notBuilt';
import { documents } from '../documents/area';
import { reducer as riskProfile } from '../shared/riskProfileState';
import { initialFundingScreens, type onboardV2Screens, phoneScreens } from './screens';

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

declare module '../../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof onboardV2Screens> {
    __OnboardV2: NoParams;
  }
}

/** The chapters that the service leads new investors through, and the documents that it asks for. */
export const joining = {
  slices: { riskProfile: { at: 28, reducer: riskProfile }, onboardV2: notBuiltSlice(36), ...documents.slices },
  routes: { signedIn: { ...documents.pages, __OnboardV2: onboardV2 } },
  links: { 21: tryDocuments, 34: tryEmailVerify },
  fillPorts: () => {
    documents.fillPorts();
    uiAction.isFetchingOnboardingState.fill(() => false);
  },
};
