import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getVelorAppInfo } from '../core/appInfo';
import { ITERATE_SDK_KEY, SENTRY_ENV, sentryDsn } from '../core/config/config';
import { isUnlockPending, subscribeToUnlock } from '../core/session';
import { encryptedStorage } from '../core/storage/encryptedStorage';
import { logFailure } from '../core/store/logFailure';
import { pauseAlerts } from '../platform/alert';
import { hideInAppSwitcher } from '../platform/appSwitcher';
import { errorReporter } from '../platform/errorReporter';
import { referralLinks } from '../platform/referralLinks';
import { surveys } from '../platform/surveys';
import { systemSplash } from '../platform/systemSplash';

/** Starts services that run as long as the app. Called once, before the first render. */
export const startServices = () => {
  // The default of ten lines rarely reaches the app's own code.
  Error.stackTraceLimit = 50;
  systemSplash.keep();
  referralLinks.listen();
  subscribeToUnlock(() => pauseAlerts(isUnlockPending()));
  void logFailure(hideInAppSwitcher());
  const { appVersion } = getVelorAppInfo();
  errorReporter.start({ dsn: sentryDsn, environment: SENTRY_ENV, release: `velor-native@${appVersion}` });
  errorReporter.setContext('App Runtime', { runtimeVersion: appVersion });
  surveys.start({ apiKey: ITERATE_SDK_KEY, useSafeAreaInsets, storage: encryptedStorage });
};
