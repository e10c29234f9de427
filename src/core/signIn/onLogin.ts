import { admin } from '../accounts/admin';
import { receiveDefault, setGeneralAccountId } from '../accounts/currentState';
import { resetIdentity, trackEvent } from '../analytics/facade';
import { hideSplash } from '../appState/state';
import { graphQLClient } from '../graphql/client';
import { checkReferrals, forceOnboarding } from '../ports';
import { checkSession, currentSession, SessionEnded } from '../session';
import { getSocket } from '../socket/socket';
import { clearToken, setToken } from '../storage/token';
import { decodeToken } from '../storage/tokenKinds';
import { resetApp } from '../store/appReset';
import { logFailure } from '../store/logFailure';
import type { StoreState, Thunk } from '../store/types';
import { getUserSelector, hasPin, isLoggedIn } from '../user/selectors';
import { user } from '../user/user';
import { readDeviceBiometrics } from './biometrics';
import { trustLocalAuth } from './localAuth';
import { loginSlice } from './loginState';

/** A log-in can happen while another investor is signed in, for example through a sign-up link. */
const isForOtherUser = (token: string, state: StoreState) => {
  const loaded = getUserSelector(state);
  const userId = loaded && decodeToken(token).userId;
  return Boolean(userId) && userId !== loaded?.userId;
};

/** Removes the token and the loaded data without leaving the page. */
const forgetSignIn = async () => {
  await clearToken();
  void logFailure(resetIdentity());
  await logFailure(graphQLClient.clearStore());
};

/** Session of a log-in whose investor is still being loaded. */
let loadingSession: number | undefined;

/** Signs out an investor who was still being loaded, and forgets the data that has already arrived. */
const undoLogin = (): Thunk<Promise<void>> => (dispatch) => {
  const forgotten = forgetSignIn();
  dispatch(user.setState('user', null));
  dispatch(admin.reset());
  dispatch(receiveDefault(null));
  dispatch(setGeneralAccountId(''));
  return forgotten;
};

/** Ends a log-in that is still loading before another begins. Otherwise its investor's home could open meanwhile. */
export const abortPendingLogin = (): Thunk<Promise<void>> => async (dispatch) => {
  if (loadingSession === currentSession()) await dispatch(undoLogin());
};

/**
 * Signs the investor in with a new token; the only place that does. If they can't be loaded, rejects and removes the
 * token.
 */
export const onLogin =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(abortPendingLogin());
    if (isForOtherUser(token, getState())) {
      await forgetSignIn();
      dispatch(resetApp());
    }
    const wasLoggedIn = isLoggedIn(getState());
    const stored = setToken(token);
    const session = currentSession();
    if (!wasLoggedIn) loadingSession = session;
    try {
      await stored;
      checkSession(session);
      dispatch(forceOnboarding(true));
      void dispatch(readDeviceBiometrics());
      await dispatch(user.load(false));
    } catch (error) {
      // After `SessionEnded`, the stored token belongs to another log-in.
      if (!wasLoggedIn && !(error instanceof SessionEnded)) {
        await dispatch(undoLogin());
        dispatch(hideSplash());
      }
      throw error;
    } finally {
      if (loadingSession === session) loadingSession = undefined;
    }
    if (getState().biometrics.hasUserEnrolled && !hasPin(getState())) void trustLocalAuth();
    dispatch(loginSlice.setState('mfaToken', undefined));
    dispatch(loginSlice.setState('password', ''));
    void dispatch(trackEvent('login-success'));
    void logFailure(dispatch(checkReferrals()));
    void logFailure(getSocket(dispatch));
  };
