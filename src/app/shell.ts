import { type Feature, signedInTabScreens } from '../navigation/feature';
import { notBuiltPages } from './NotBuiltPage';
import { SplashPage } from './SplashPage';

/** The pages that belong to no area: what is shown while the app can't be used, and pages of the web. */
export const shell: Feature = {
  routes: {
    main: { Splash: SplashPage, ...notBuiltPages(['Maintenance', 'VersionUpgrade']) },
    signedIn: { 13: notBuiltPages(['RestrictedUser']), 16: notBuiltPages(['WebViewScreen']) },
  },
  routeNames: { signedIn: { 7: signedInTabScreens, 9: ['__Tabs'], 16: ['RestrictedUser', 'WebViewScreen'] } },
};
