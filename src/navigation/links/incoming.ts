import { trackEvent } from '../../core/analytics/facade';
import { getCurrentRouteName } from '../../core/navigation/queries';
import { redactLink } from '../../core/navigation/redactLink';
import { deepLinkLogger } from '../../core/reporting/loggers';
import { logFailure } from '../../core/store/logFailure';
import type { StoreState, Thunk } from '../../core/store/types';
import { isLoggedIn } from '../../core/user/selectors';
import { user } from '../../core/user/user';
import { inAppBrowser } from '../../platform/inAppBrowser';
import { afterSystemWindows, isSystemWindowOpen } from '../../platform/systemWindow';
import { mandatoryScreens } from '../screens';
import type { LinkData } from './matcher';
import { getAction } from './router';

const mayFollow = (state: StoreState) =>
  isLoggedIn(state) && state.user.handledUser && !mandatoryScreens.includes(getCurrentRouteName(state.nav) ?? '');

/** Follows a link from outside the app. If the first screen isn't open yet, saves it for later. */
export const handleIncomingDeepLink =
  (link: string, params?: LinkData): Thunk =>
  (dispatch, getState) => {
    if (isSystemWindowOpen.get()) {
      // Following the link could close a drawer, which iOS can't below its own windows.
      void logFailure(inAppBrowser.close());
      void afterSystemWindows().then(() => dispatch(handleIncomingDeepLink(link, params)));
      return undefined;
    }
    const url = redactLink(link);
    const track = (event: string) => void dispatch(trackEvent(event, { url }));
    deepLinkLogger.info('Received deep link to handle', url);
    const action = getAction(link, params);
    if (!action) {
      deepLinkLogger.info('Could not get action from deep link', url);
      return track('missing-link');
    }
    deepLinkLogger.info('Got action from deep link', url);
    deepLinkLogger.info("Seeing if we've already handled initial user logic... (check pin etc)");
    if (mayFollow(getState())) {
      deepLinkLogger.info('Already handledUser, dispatching deep link action immediately');
      track('deep-link-user-handled');
      void logFailure(dispatch(action), 'A link could not be followed');
      return undefined;
    }
    deepLinkLogger.info("Haven't finished initial handle user logic. Saving deep link for after that");
    track('deep-link-user-unhandled');
    dispatch(user.setInitialDeepLinkAction({ action, link }));
    return undefined;
  };
