import { Home } from '../areas/Home/area';
import { Welcome } from '../areas/Login/area';
import { forgetPictures } from '../areas/Onboarding/shared/identity/forgetPictures';
import { getVelorAppInfo } from '../core/appInfo';
import { initAppStartTiming } from '../core/appStart';
import { hideSplash } from '../core/appState/state';
import { graphQLClient } from '../core/graphql/client';
import { goto } from '../core/navigation/commands';
import { generalLogger } from '../core/reporting/loggers';
import { SessionEnded, setStartFailed } from '../core/session';
import { attribution } from '../core/signIn/attribution';
import { readDeviceBiometrics } from '../core/signIn/biometrics';
import { fetchRefferalData, setWelcomeSeen } from '../core/signIn/referralWelcome';
import { startSignedOut } from '../core/signIn/startSignedOut';
import { getToken } from '../core/storage/token';
import { logFailure } from '../core/store/logFailure';
import type { Dispatch, Thunk } from '../core/store/types';
import { NoUser, user } from '../core/user/user';
import { AppConfigHomeBannerQueryDocument, ConfigDocument, HomeScreenDocument } from '../graphql/generated/operations';
import { BlendedHomeOverviewDocument } from '../graphql/generated/typed/graphql';
import { promiseTimeout } from '../utils/promiseTimeout';
import { whenIdle, whenSettled } from '../utils/whenIdle';

const VERSION_CHECK_LIMIT = 6_000;
const ATTRIBUTION_LIMIT = 15_000;

const isBadVersion = async () => {
  const variables = { version: getVelorAppInfo().appVersion ?? '' };
  const { data, error } = await promiseTimeout(
    VERSION_CHECK_LIMIT,
    graphQLClient.query({ query: ConfigDocument, variables }),
  );
  return !error && data?.Config?.isBadVersion === true;
};

let versionCheck: Promise<boolean> | undefined;

/**
 * Apollo Client analyses each document before its first request. Doing this for the longest ones while the version check
 * is pending lets the requests of the home page leave sooner.
 */
const analyseHomeQueries = () => {
  for (const query of [HomeScreenDocument, AppConfigHomeBannerQueryDocument, BlendedHomeOverviewDocument]) {
    whenIdle(() => void graphQLClient.watchQuery({ query }));
  }
};

/** Starts the first requests while the fonts are still loading. */
export const prepare = () => {
  versionCheck = isBadVersion();
  // The start handles the failure.
  versionCheck.catch(() => {});
  const preloadFirstPage = async () => {
    const isSignedIn = Boolean(await getToken());
    if (isSignedIn) analyseHomeQueries();
    await (isSignedIn ? Home : Welcome).preload();
  };
  void logFailure(preloadFirstPage());
};

const start = async (dispatch: Dispatch) => {
  const token = await getToken();
  if (!token) return dispatch(startSignedOut());
  void logFailure(setWelcomeSeen());
  try {
    await dispatch(user.load(true));
    return setStartFailed(false);
  } catch (error) {
    if (error instanceof SessionEnded) return undefined;
    generalLogger.error('error setting up, go home', error);
    // Only the service can say that nobody is signed in. After a lost connection the user stays signed in.
    if (error instanceof NoUser) return dispatch(startSignedOut());
    setStartFailed(true);
    return dispatch(hideSplash());
  }
};

let running: Promise<void> | undefined;

/** Opens the first page for a signed-in investor, or the welcome page. Runs only once at a time. */
export const normalFlow = (dispatch: Dispatch) => {
  running ??= start(dispatch).finally(() => {
    running = undefined;
  });
  return running;
};

/** Starts the app after the first render. */
export const init = (): Thunk<Promise<void>> => async (dispatch) => {
  initAppStartTiming();
  whenSettled(() => void forgetPictures());
  void logFailure(dispatch(fetchRefferalData()));
  void logFailure(dispatch(readDeviceBiometrics()));
  try {
    const attributed = promiseTimeout(ATTRIBUTION_LIMIT, dispatch(attribution.handleAppStart()));
    const [mustUpgrade] = await Promise.all([versionCheck ?? isBadVersion(), logFailure(attributed)]);
    if (mustUpgrade) {
      dispatch(goto('VersionUpgrade'));
      return;
    }
  } catch (error) {
    generalLogger.error('Init requests error', error);
  }
  await normalFlow(dispatch);
};
