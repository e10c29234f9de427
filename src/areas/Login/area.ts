import { gotoMagicMomentIntroTour } from '../../core/navigation/places';
import { loginScreens } from '../../core/navigation/routeLists';
import type { WelcomeContent } from '../../core/signIn/welcomeContent';
import { lazyScreen, lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

export const Welcome = lazyScreen(() => import('./welcome/WelcomeV2'), 'WelcomeV2');

const tryMagicMoment: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'onboard' && page === 'magic-moment' ? gotoMagicMomentIntroTour() : null;
};

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof loginScreens> {
    Welcome: { introVideoUri: WelcomeContent['introVideo']; logo: WelcomeContent['logo'] };
  }
}

/** Pages for signed-out users. */
export const login: Area = {
  name: 'Login',
  routes: {
    signedOut: {
      Welcome,
      ...lazyScreens(later('pages'), [
        'SignupEmail',
        'RegisterName',
        'Login',
        'ForgotPassword',
        'ResetPassword',
        'SignupEmailV2',
        'RegisterNameV2',
        'Login/VerifyMFA',
        'OurPromise',
      ]),
    },
  },
  links: { 20: tryMagicMoment },
};
