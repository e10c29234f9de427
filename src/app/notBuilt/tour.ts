import type { Feature } from '../../navigation/feature';
import { MagicMomentProvider } from '../../navigation/slots';
import * as home from '../../screens/Home/ports';
import { notBuiltPages } from './standIns';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'MagicMoment/ChapterViewer': NoParams;
    FullScreenVideo: { videoUrl: string | null | undefined };
  }
}

export const tour: Feature = {
  routes: {
    signedIn: {
      13: notBuiltPages(['MagicMoment/ChapterViewer'], { gestureEnabled: false }),
      16: notBuiltPages(['FullScreenVideo']),
    },
  },
  routeNames: { signedIn: { 9: ['MagicMoment/ChapterViewer'], 16: ['FullScreenVideo'] } },
  fillPorts: () => {
    MagicMomentProvider.fill(({ children }) => children);
    home.useMagicMomentChapter.fill(() => ({ chapter: null }));
    home.useGoToMagicMomentChapter.fill(() => () => {});
  },
};
