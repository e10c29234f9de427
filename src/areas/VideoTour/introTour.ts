import type { Area } from '../../navigation/area';
import { lazyScreen } from '../../navigation/lazyScreen';

/** The first chapter of the guided tour, for those who have not signed up yet. */
export const introTour: Area = {
  routes: { signedOut: { 'Login/IntroTour': lazyScreen(() => import('./MagicMoment/IntroTour'), 'IntroTour') } },
};
