import { forgetAlerts } from '../../platform/alert';
import { resetIdentity } from '../analytics/facade';
import { gotoSplash } from '../appState/state';
import { initializeFeatureFlags } from '../flags/cache';
import { graphQLClient } from '../graphql/client';
import { gotoSignedOut } from '../navigation/places';
import { promiseTimeout } from '../promiseTimeout';
import { setUnlockPending } from '../session';
import { clearToken } from '../storage/token';
import { resetApp } from '../store/appReset';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

const STEP_LIMIT = 6_000;

/** A step that fails, or waits for a network that doesn't answer, must not keep anybody signed in. */
const step = (name: string, run: () => Promise<unknown>) =>
  logFailure(promiseTimeout(STEP_LIMIT, Promise.resolve().then(run)), `Log-out: ${name} failed`);

const leave: Thunk<Promise<void>> = async (dispatch) => {
  dispatch(gotoSplash());
  // Nothing may lead back to the investor's pages meanwhile: the reset of the app ends this.
  setUnlockPending(true);
  await step('leaving the chat', resetIdentity);
  await step('forgetting the token', clearToken);
  await step('emptying the cache', () => graphQLClient.clearStore());
  await step('loading the flags', initializeFeatureFlags);
  forgetAlerts();
  void logFailure(dispatch(gotoSignedOut()));
  dispatch(resetApp());
};

let leaving: Promise<void> | undefined;

/** Forgets all about the investor and goes to the welcome page, under cover until that shows. */
export const Logout = (): Thunk<Promise<void>> => (dispatch) =>
  (leaving ??= dispatch(leave).finally(() => (leaving = undefined)));
