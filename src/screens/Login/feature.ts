/*
 * Registers the signed-out screens, their route names and one link matcher as a single feature.
 * Screens are given as dynamic imports wrapped in lazyScreen, not as static imports. The older
 * sign-up routes stand beside their V2 counterparts under separate names, so both can be navigated
 * to.
 */
import { loginScreens } from '../../core/navigation/routeLists';
import { gotoMagicMomentIntroTour } from '../../core/signIn/login';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';

export const Welcome = lazyScreen(() => import('./welcome/WelcomeV2'), 'WelcomeV2');

/**
 * Only the first two segments count: 'onboard' followed by 'magic-moment' gives the intro tour
 * command, even if more segments follow. A different or shorter route gives null.
 */
const tryMagicMoment: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'onboard' && page === 'magic-moment' ? gotoMagicMomentIntroTour() : null;
};

/** Everything that someone sees who is not signed in. */
export const signIn: Feature = {
  routes: {
    signedOut: {
      Welcome,
      SignupEmail: lazyScreen(() => import('./olderSignUp/SignupEmail'), 'Register'),
      RegisterName: lazyScreen(() => import('./olderSignUp/RegisterName'), 'Register'),
      Login: lazyScreen(() => import('./Login'), 'Login'),
      ForgotPassword: lazyScreen(() => import('./ForgotPassword'), 'ForgotPassword'),
      ResetPassword: lazyScreen(() => import('./ResetPassword'), 'ResetPassword'),
      SignupEmailV2: lazyScreen(() => import('./signUp/SignupEmail'), 'SignupEmail'),
      RegisterNameV2: lazyScreen(() => import('./signUp/RegisterName'), 'RegisterName'),
      'Login/VerifyMFA': lazyScreen(() => import('./mfa/LoginVerifyMFA'), 'LoginVerifyMFA'),
      OurPromise: lazyScreen(() => import('./promise/OurPromise'), 'OurPromise'),
    },
  },
  routeNames: { elsewhere: loginScreens },
  links: { 20: tryMagicMoment },
};
