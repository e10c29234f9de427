import { lazyScreen } from '../../navigation/lazyScreen';
import { MagicMomentProvider } from '../../navigation/slots';
import { lazyPart } from '../../platform/lazyPart';
import * as atoms from '../../sdui/atoms/ports';
import type { Area } from '../area';
import { MagicMomentProvider as TourProvider } from './shared/MagicMomentProvider';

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
      'MagicMoment/ChapterViewer': {
        screen: lazyScreen(() => import('./MagicMoment/ChapterViewer'), 'ChapterViewer'),
        // A chapter is left through its own controls, which keep how far one got.
        navigationOptions: { gestureEnabled: false },
      },
      FullScreenVideo: lazyScreen(() => import('./FullScreenVideo'), 'FullScreenVideoScreen'),
    },
  },
  modals: {
    MagicMomentFeedback: async () => (await import('./MagicMoment/closing/feedback')).MagicMomentFeedbackModal,
  },
  fillPorts: () => {
    MagicMomentProvider.fill(TourProvider);
    atoms.ControlledVideo.fill(lazyPart(() => import('./shared/players/ControlledVideo'), 'ControlledVideo'));
    atoms.PlayButtonChip.fill(lazyPart(() => import('./shared/PlayButtonChip'), 'PlayButtonChip'));
  },
};
