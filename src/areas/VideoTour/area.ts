import { lazyScreen } from '../../navigation/lazyScreen';
import { MagicMomentProvider } from '../../navigation/slots';
import { lazyPart } from '../../platform/lazyPart';
import * as atoms from '../../sdui/atoms/ports';
import { laterFrom } from '../../platform/laterCode';
import type { Area } from '../area';
import { MagicMomentProvider as TourProvider } from './shared/MagicMomentProvider';

const later = laterFrom(() => import('./later'));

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
        screen: lazyScreen(later('IntroTour'), 'IntroTour'),
        // A swipe would lead those who are signed in to the log-in.
        navigationOptions: { gestureEnabled: false },
      },
    },
    signedIn: {
      'MagicMoment/ChapterViewer': {
        screen: lazyScreen(later('ChapterViewer'), 'ChapterViewer'),
        // A chapter is left through its own controls, which keep how far one got.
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
    atoms.ControlledVideo.fill(lazyPart(later('ControlledVideo'), 'ControlledVideo'));
    atoms.PlayButtonChip.fill(lazyPart(later('PlayButtonChip'), 'PlayButtonChip'));
  },
};
