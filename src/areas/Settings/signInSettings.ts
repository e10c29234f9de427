import type { Area } from '../../navigation/area';
import { lazyScreens } from '../../navigation/lazyScreen';

const names = ['AccountLanding', 'AccountSecurity', 'AccountChangePassword', 'Help'] as const;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof names> {}
}

/** The menu of the Account tab, and how people sign in. */
export const account: Area = {
  routes: {
    account: lazyScreens(async () => (await import('./pages')).pages, names),
  },
};
