import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';

/** The first chapter of the guided tour, for those who have not signed up yet. */
export const introTour: Feature = {
  routes: { signedOut: { 'Login/IntroTour': lazyScreen(() => import('./IntroTour'), 'IntroTour') } },
};
