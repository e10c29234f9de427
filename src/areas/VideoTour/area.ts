import { lazyScreen } from '../../navigation/lazyScreen';
import { MagicMomentProvider } from '../../navigation/slots';
import { lazyPart } from '../../platform/lazyPart';
import * as atoms from '../../sdui/atoms/ports';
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
      FullScreenVideo: lazyScreen(() => import('./FullScreenVideo'), 'FullScreenVideoScreen'),
    },
  },
  fillPorts: () => {
    MagicMomentProvider.fill(({ children }) => children);
    atoms.ControlledVideo.fill(lazyPart(() => import('./shared/players/ControlledVideo'), 'ControlledVideo'));
    atoms.PlayButtonChip.fill(lazyPart(() => import('./shared/PlayButtonChip'), 'PlayButtonChip'));
  },
};
