import { clearAlerts } from '../../platform/alert';
import { inAppBrowser } from '../../platform/inAppBrowser';
import { afterSystemWindows } from '../../platform/systemWindow';
import { promiseTimeout } from '../../utils/promiseTimeout';
import { resetIdentity } from '../analytics/facade';
import { gotoSplash } from '../appState/state';
import { initializeFeatureFlags } from '../flags/cache';
import { graphQLClient } from '../graphql/client';
import { gotoSignedOut } from '../navigation/places';
import { setUnlockPending } from '../session';
import { clearToken } from '../storage/token';
import { resetApp } from '../store/appReset';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

const STEP_LIMIT = 6_000;

/** A step that fails or hangs must not stop the log-out. */
const step = (name: string, run: () => Promise<unknown>) =>
  logFailure(promiseTimeout(STEP_LIMIT, Promise.resolve().then(run)), `Log-out: ${name} failed`);

const logOut: Thunk<Promise<void>> = async (dispatch) => {
  dispatch(gotoSplash());
  // Blocks navigation to the investor's pages until the app is reset.
  setUnlockPending(true);
  void logFailure(inAppBrowser.close());
  await afterSystemWindows();
  await step('leaving the chat', resetIdentity);
  await step('forgetting the token', clearToken);
  await step('emptying the cache', () => graphQLClient.clearStore());
  await step('loading the flags', initializeFeatureFlags);
  clearAlerts();
  void logFailure(dispatch(gotoSignedOut()));
  dispatch(resetApp());
};

let pendingLogOut: Promise<void> | undefined;

/** Removes the investor's data and opens the welcome page, with the splash on top until it is ready. */
export const Logout = (): Thunk<Promise<void>> => (dispatch) =>
  (pendingLogOut ??= dispatch(logOut).finally(() => (pendingLogOut = undefined)));
