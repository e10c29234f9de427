import type { Feature } from '../../navigation/feature';
import { lazyScreens } from '../../navigation/lazyScreen';

/** The menu of the Account tab, and how people sign in. */
export const account: Feature = {
  routes: {
    account: lazyScreens(
      async () => (await import('./pages')).pages,
      ['AccountLanding', 'AccountSecurity', 'AccountChangePassword', 'Help'],
    ),
  },
};
