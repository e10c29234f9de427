import { lazyScreen } from '../../navigation/lazyScreen';
import { MagicMomentProvider } from '../../navigation/slots';
import * as atoms from '../../sdui/atoms/ports';
import { lazyFrom } from '../../utils/lazyCode';
import { lazyComponent } from '../../utils/lazyComponent';
import type { Area } from '../area';
import { MagicMomentProvider as TourProvider } from './shared/MagicMomentProvider';

const later = lazyFrom(() => import('./later'));

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'MagicMoment/ChapterViewer': NoParams;
    FullScreenVideo: { videoUrl: string | null | undefined };
  }
}

export const videoTour: Area = {
  name: 'VideoTour',
  routes: {
    // First chapter of the tour, for users who have not signed up yet.
    signedOut: {
      'Login/IntroTour': {
        screen: lazyScreen(later('IntroTour'), 'IntroTour'),
        // No swiping back: it would show the log-in page to signed-in users.
        navigationOptions: { gestureEnabled: false },
      },
    },
    signedIn: {
      'MagicMoment/ChapterViewer': {
        screen: lazyScreen(later('ChapterViewer'), 'ChapterViewer'),
        // No swiping back: the page's own controls save the progress.
        navigationOptions: { gestureEnabled: false },
      },
      FullScreenVideo: lazyScreen(later('FullScreenVideo'), 'FullScreenVideoScreen'),
    },
  },
  modals: {
    MagicMomentFeedback: later('MagicMomentFeedbackModal'),
  },
  fillPorts: () => {
    MagicMomentProvider.fill(TourProvider);
    atoms.ControlledVideo.fill(lazyComponent(later('ControlledVideo'), 'ControlledVideo'));
    atoms.PlayButtonChip.fill(lazyComponent(later('PlayButtonChip'), 'PlayButtonChip'));
  },
};
