import type { AccountFlagsRecord } from '../accounts/records';
import { trackEvent } from '../analytics/facade';
import { goto } from '../navigation/commands';
import { gotoSignedIn } from '../navigation/places';
import { getActiveRouteNames } from '../navigation/queries';
import { redactLink } from '../navigation/redactLink';
import { forceOnboarding, getDeepLinkAction } from '../ports';
import { currentSession } from '../session';
import { logFailure } from '../store/logFailure';
import type { StoreAction, Thunk } from '../store/types';
import { getOnboardStatus } from './onboarding';
import { setUserState, type FeatureAnnouncement, type SavedDeepLink, type UserRecord } from './userState';

/** Announcements whose link was already opened. Kept per session: the next investor may have the same one. */
const followedAnnouncements = new Set<string>();

/** Opens the home page first, because not every link opens a screen. */
const openAboveHome =
  (action: StoreAction): Thunk =>
  (dispatch) => {
    dispatch(gotoSignedIn());
    void logFailure(dispatch(action), 'A link could not be followed');
  };

const followSavedLink =
  ({ action, link }: SavedDeepLink): Thunk =>
  (dispatch) => {
    void dispatch(trackEvent('deep-link-first-nav-action', { link: redactLink(link) }));
    dispatch(setUserState('initialDeepLinkAction', null));
    dispatch(openAboveHome(action));
  };

const isBeforeHome = (routes: string[]) => !routes.length || routes.includes('Splash') || routes.includes('__Login');

const continueOnboardingOrGoHome =
  (step: StoreAction): Thunk =>
  async (dispatch, getState) => {
    dispatch(forceOnboarding(false));
    await logFailure(dispatch(step), 'Onboarding could not go on');
    if (isBeforeHome(getActiveRouteNames(getState().nav))) dispatch(gotoSignedIn());
  };

const getAnnouncementAction = (announcement?: FeatureAnnouncement | null): Thunk | undefined => {
  if (announcement?.type !== 'Announcement/Url' || !announcement.url) return undefined;
  const { announcementId, url } = announcement;
  const following = `${currentSession()} ${announcementId}`;
  const action = followedAnnouncements.has(following) ? null : getDeepLinkAction(url);
  if (!action) return undefined;
  return (dispatch) => {
    followedAnnouncements.add(following);
    dispatch(openAboveHome(action));
  };
};

/** First route after a log-in and on each return to the app. */
export const getFirstNavigationAction = (
  user: UserRecord | null,
  flags: AccountFlagsRecord,
  isOnboardingForced: boolean,
  savedDeepLink: SavedDeepLink | null,
): StoreAction | undefined => {
  if (!user) return undefined;
  if (user.maintenanceMode) return goto('Maintenance');
  if (user.state !== 'open' && user.legal?.needsApproval) return goto('LegalAgreements');
  if (savedDeepLink) return followSavedLink(savedDeepLink);
  const onboardingStep = getOnboardStatus(user, flags);
  if (onboardingStep && isOnboardingForced) return continueOnboardingOrGoHome(onboardingStep);
  return getAnnouncementAction(user.featureAnnouncement) ?? gotoSignedIn();
};
