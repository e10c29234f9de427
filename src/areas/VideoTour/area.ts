import type { Area } from '../../navigation/area';
import { MagicMomentProvider } from '../../navigation/slots';
import * as home from '../Home/ports';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'MagicMoment/ChapterViewer': NoParams;
    FullScreenVideo: { videoUrl: string | null | undefined };
  }
}

export const tour: Area = {
  routes: {
    signedIn: {
      ...notBuiltPages(['MagicMoment/ChapterViewer'], { gestureEnabled: false }),
      ...notBuiltPages(['FullScreenVideo']),
    },
  },
  fillPorts: () => {
    MagicMomentProvider.fill(({ children }) => children);
    home.useMagicMomentChapter.fill(() => ({ chapter: null }));
    home.useGoToMagicMomentChapter.fill(() => () => {});
  },
};
