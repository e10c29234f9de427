/*
 * Sends events, screen views and identities to the analytics services. Events and screen views
 * read user and route from the store, add the user key and attribution, and go to both the
 * analytics client and the session replay; any error ends in the log. `identify` instead works
 * through the services in turn and can reject while it waits for the chat. The hook and the props
 * helper at the end only bind `trackEvent` to a dispatch.
 */
import { useCallback } from 'react';

import { getVelorAppInfo } from '../appInfo';
import { getCurrentRoute } from '../navigation/queries';
import { getCRM, getFlowTypeForAnalytics } from '../ports';
import { inSession } from '../session';
import { generalAccountIdSelector } from '../store/accountSelectors';
import { useDispatch } from '../store/hooks';
import type { Dispatch, Thunk } from '../store/types';
import type { Properties } from './AnalyticsClient';
import {
  getAnalyticsScreenParams,
  getAttributionProperties,
  getUserMarketingProperties,
  getVelorUserKey,
  logAnalytics,
  selectUser,
} from './context';
import { getAnalyticsServices } from './services';

/** Sends an event with the user and the current screen. Never fails. */
export const trackEvent =
  (name: string, properties: Properties = {}): Thunk<Promise<void>> =>
  async (_, getState) => {
    // Covers the store reads and the service lookup as well, so callers may drop the promise with
    // `void`.
    try {
      // State and route are read before the first await, so the event describes the screen at the
      // time of the call even if the user moves on meanwhile.
      const state = getState();
      const user = getUserMarketingProperties(state);
      const route = getCurrentRoute(state.nav);
      // The order decides conflicts: user and screen override the caller's properties, and a
      // stored attribution overrides both.
      const event = {
        ...properties,
        userId: user.cuid,
        email: user.email,
        userState: user.userState,
        currentScreen: route?.routeName || 'unknown',
        currentScreenParams: getAnalyticsScreenParams(route?.params),
        velorUserKey: await getVelorUserKey(user),
        ...(await getAttributionProperties()),
      };
      const { analyticsClient, replay } = getAnalyticsServices();
      analyticsClient.track(name, event);
      replay.event(name, event);
    } catch (error) {
      logAnalytics('Error logging Segment/Fullstory Event ', name, ' \n. error: ', error);
    }
  };

/** Sends a screen view. Never fails. */
export const screen =
  (name: string, properties: Properties = {}): Thunk<Promise<void>> =>
  async (_, getState) => {
    try {
      const state = getState();
      const user = getUserMarketingProperties(state);
      const currentScreenParams = getAnalyticsScreenParams(getCurrentRoute(state.nav)?.params);
      const flowType = getFlowTypeForAnalytics(state);
      // `||` makes an empty `accountId` count as missing, so it falls through from the caller to
      // the route and then to the general account. `flowType` is left out altogether when there is
      // none.
      const view = {
        ...properties,
        currentScreenParams,
        accountId: properties.accountId || currentScreenParams.accountId || generalAccountIdSelector(state),
        userId: user.cuid,
        email: user.email,
        userState: user.userState,
        name,
        velorUserKey: await getVelorUserKey(user),
        ...(flowType && { flowType }),
        ...(await getAttributionProperties()),
      };
      const { analyticsClient, replay } = getAnalyticsServices();
      replay.event(`viewed-screen-${name}`, view);
      analyticsClient.screen(name, view);
    } catch (error) {
      logAnalytics('Error logging Segment/Fullstory Screen ', name, ' \n. error: ', error);
    }
  };

/** Identifies the signed-in user to every analytics service. */
export const identify =
  (userId: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { analyticsClient, attribution, referralLinks, replay } = getAnalyticsServices();
    referralLinks.setIdentity(userId);
    // Not awaited, so a slow attribution service delays nothing. The catch handles a call that
    // throws at once, the second handler a promise that rejects later; neither stops the steps
    // below.
    try {
      attribution.setCustomerUserId(userId).then(
        (result) => logAnalytics('AppsFlyer setCustomerUserId result: ', result),
        (error: unknown) => logAnalytics('Error attaching AppsFlyer', error),
      );
    } catch (error) {
      logAnalytics('Error attaching AppsFlyer', error);
    }
    const user = selectUser(getState());
    // Only the replay needs the names, so a missing user skips this step and the rest goes on.
    if (user) {
      const { preferredName, firstName, lastName, email } = user;
      // The preferred name replaces the first name: "Ada" and "Lind" give "Ada Lind".
      const displayName = `${preferredName || firstName || ''} ${lastName ?? ''}`;
      replay.identify(userId, { displayName, email: email ?? '' });
    } else logAnalytics('Error identifying FullStory user: user data is missing in store');

    // Taken before the wait for the chat, so the properties belong to the user whose log-in
    // started this.
    const known = getUserMarketingProperties(getState());
    // The chat loads lazily: `inSession` stops this if the user changes meanwhile.
    const crm = await inSession(getCRM());
    void dispatch(crm.authenticate());

    // Reached only once the chat has loaded in the same session; if that wait rejects, this
    // service is not told about the user.
    analyticsClient.identify(userId, {
      userId: known.cuid,
      email: known.email,
      userState: known.userState,
      velorUserKey: await getVelorUserKey(known),
    });
    logAnalytics('Segment finished identifying user ', userId);
  };

/** Runs at each log-out. Other services keep the identity until the next log-in. */
export const resetIdentity = async () => {
  const crm = await getCRM();
  await crm.logout();
};

export const updateCRMAppVersion = (): Thunk<Promise<void>> => async (dispatch) => {
  const { appVersion, storeVersion } = getVelorAppInfo();
  // Falls back to the store version when the app version is empty. With neither, the update
  // carries no attributes.
  const appVersionStr = appVersion || storeVersion;
  const crm = await getCRM();
  await dispatch(crm.updateUserAttributes(appVersionStr ? { appVersionStr } : {}));
};

/** Event named after a component type and the action on it. */
export const trackInteractionEvent = (properties: Properties & { componentType: string; actionType: string }) =>
  trackEvent(`${properties.componentType}--${properties.actionType}`, properties);

/**
 * Returns the same function on each render while `dispatch` stays the same, so effects can list it
 * as a dependency without running again.
 */
export const useTrackEvent = () => {
  const dispatch = useDispatch();
  return useCallback((name: string, properties?: Properties) => dispatch(trackEvent(name, properties)), [dispatch]);
};

/**
 * Offers the same call as a prop, for components that do not use the hook.
 */
export const analyticsDispatchToProps = (dispatch: Dispatch) => ({
  trackEvent: (name: string, properties?: Properties) => dispatch(trackEvent(name, properties)),
});
