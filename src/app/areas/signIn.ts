import { lockScreens, loginScreens } from '../../core/navigation/routeLists';
import { gotoMagicMomentIntroTour } from '../../core/signIn/login';
import type { Feature } from '../../navigation/feature';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { notBuiltPages } from '../NotBuiltPage';

const tryMagicMoment: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'onboard' && page === 'magic-moment' ? gotoMagicMomentIntroTour() : null;
};

export const signIn: Feature = {
  routes: {
    main: notBuiltPages(lockScreens),
    signedOut: notBuiltPages(loginScreens),
    account: { ...notBuiltPages(['CreatePin'], { gestureEnabled: false }), ...notBuiltPages(['ConfirmPin']) },
  },
  routeNames: { elsewhere: loginScreens },
  links: { 20: tryMagicMoment },
};
