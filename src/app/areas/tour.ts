import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { notBuiltPages } from '../NotBuiltPage';

export const tour: Feature = {
  routes: {
    signedOut: { 'Login/IntroTour': lazyScreen(() => import('../../screens/MagicMoment/IntroTour'), 'IntroTour') },
    signedIn: {
      13: notBuiltPages(['MagicMoment/ChapterViewer'], { gestureEnabled: false }),
      16: notBuiltPages(['FullScreenVideo']),
    },
  },
  routeNames: { signedIn: { 9: ['MagicMoment/ChapterViewer'], 16: ['FullScreenVideo'] } },
};
