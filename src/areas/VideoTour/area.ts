import { lazyScreen } from '../../navigation/lazyScreen';
import { MagicMomentProvider } from '../../navigation/slots';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'MagicMoment/ChapterViewer': NoParams;
    FullScreenVideo: { videoUrl: string | null | undefined };
  }
}

export const videoTour: Area = {
  name: 'VideoTour',
  routes: {
    // Its first chapter, for those who have not signed up yet.
    signedOut: {
      'Login/IntroTour': {
        screen: lazyScreen(() => import('./MagicMoment/IntroTour'), 'IntroTour'),
        // A swipe would lead those who are signed in to the log-in.
        navigationOptions: { gestureEnabled: false },
      },
    },
    signedIn: {
      ...notBuiltPages(['MagicMoment/ChapterViewer'], { gestureEnabled: false }),
      ...notBuiltPages(['FullScreenVideo']),
    },
  },
  fillPorts: () => MagicMomentProvider.fill(({ children }) => children),
};
