import { trackEvent } from '../analytics/facade';
import { checkReferrals, forceOnboarding } from '../ports';
import { SessionEnded } from '../session';
import { getSocket } from '../socket/socket';
import { clearToken, setToken } from '../storage/token';
import { settled } from '../store/settled';
import type { Thunk } from '../store/types';
import { isLoggedIn } from '../user/selectors';
import { user } from '../user/user';
import { askDevice } from './biometrics';
import { setLoginState } from './loginState';

/** The one place where a new token makes a signed-in investor. Fails, and leaves nobody signed in, when they can't be loaded. */
export const onLogin =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const wasLoggedIn = isLoggedIn(getState());
    await setToken(token);
    dispatch(forceOnboarding(true));
    void dispatch(askDevice());
    try {
      await dispatch(user.load(false));
    } catch (error) {
      // Another log-in or a log-out has taken over: the token is theirs.
      if (!wasLoggedIn && !(error instanceof SessionEnded)) {
        await clearToken();
        dispatch(user.setState('user', null));
      }
      throw error;
    }
    dispatch(setLoginState('mfaToken', undefined));
    void dispatch(trackEvent('login-success'));
    void settled(dispatch(checkReferrals()));
    void settled(getSocket(dispatch));
  };
