import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';

/** The menu of the Account tab, and how people sign in. */
export const account: Feature = {
  routes: {
    account: {
      AccountLanding: lazyScreen(() => import('./AccountLanding'), 'AccountLanding'),
      AccountSecurity: lazyScreen(() => import('./AccountSecurity'), 'AccountSecurity'),
      AccountChangePassword: lazyScreen(() => import('./ChangePassword'), 'ChangePassword'),
      Help: lazyScreen(() => import('./HelpLanding'), 'HelpLanding'),
    },
  },
};
