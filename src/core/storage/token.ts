import { clearWebViewCookie, setWebViewCookie } from '../../platform/cookies';
import { listenToOtherTabs, notifyOtherTabs } from '../../platform/otherTabs';
import { survivesUninstall } from '../../platform/secureStorage';
import { storage } from '../../platform/storage';
import { createTaskQueue } from '../../utils/taskQueue';
import { webViewConfig } from '../config/config';
import { restartApp } from '../ports';
import { generalLogger } from '../reporting/loggers';
import { SessionEnded, startSession } from '../session';
import { forgetLocalAuth } from '../signIn/localAuth';
import { encryptedStorage } from './encryptedStorage';
import { FIRST_INSTALL_KEY } from './firstInstall';

const KEY = 'velor.token';
const LEGACY_KEY = '@velor:token';
const ACCOUNT_KEY = 'velor.account';
/** Written by older builds, removed with the rest. */
const OLDER_ORDERS_KEY = 'velor.orders';
const SECRETS = [KEY, ACCOUNT_KEY, OLDER_ORDERS_KEY];

/** Takes precedence over the stored token until it is saved. After a log-out its token is null. */
let latest: { token: string | null } | undefined;
// Incremented by every set and clear, so that an earlier read can tell that it is outdated.
let changes = 0;
let reading: Promise<string | null> | undefined;

/** Runs storage access one at a time, so that a clear also removes a token that an earlier read was moving. */
const inOrder = createTaskQueue();

const setCookie = (token: string) =>
  void setWebViewCookie(webViewConfig.host, webViewConfig.authCookieName, token).catch(() => {});

const store = async (token: string) => {
  try {
    await encryptedStorage.setItem(KEY, token);
    return true;
  } catch (error) {
    generalLogger.error('Error setting token in encrypted storage:', error);
    return false;
  }
};

const moveLegacyToken = async () => {
  let token: string | null = null;
  try {
    token = await storage.getItem(LEGACY_KEY);
    if (!token) return null;
    generalLogger.info('Migrating token from async to encrypted storage');
    // If secure storage fails, the old copy stays for the next attempt.
    if (await store(token)) await storage.removeItem(LEGACY_KEY);
  } catch (error) {
    generalLogger.error('Failed to migrate token from async storage', error);
  }
  return token;
};

/** Removes the keychain entries of an earlier install, whose owner may have been someone else. */
const forgetEarlierOwner = async () => {
  if (!survivesUninstall() || (await storage.getItem(FIRST_INSTALL_KEY)) !== null) return;
  for (const key of SECRETS) await encryptedStorage.removeItem(key);
  await forgetLocalAuth();
};

let checkedOwner: Promise<void> | undefined;

const readToken = async () => {
  try {
    await (checkedOwner ??= forgetEarlierOwner());
    return (await encryptedStorage.getItem(KEY)) || (await moveLegacyToken());
  } catch (error) {
    generalLogger.error('Error getting token from encrypted storage', error);
    return null;
  }
};

/** Token that this run of the app uses. */
let activeToken: string | null = null;

const restart = () => {
  startSession();
  restartApp();
};

/** Another user may have logged in in another browser tab: restart, so that their lock applies here too. */
const checkActiveToken = (token: string) => {
  activeToken ??= token;
  if (token === activeToken) return;
  restart();
  throw new SessionEnded();
};

listenToOtherTabs(() => {
  if (activeToken === null) return;
  activeToken = null;
  restart();
});

/** Token of the signed-in user. Read it again for each request instead of keeping it. */
export const getToken = async (): Promise<string | null> => {
  const before = changes;
  const token = latest ? latest.token : await (reading ??= inOrder(readToken).finally(() => (reading = undefined)));
  if (before !== changes) return getToken();
  if (token) {
    checkActiveToken(token);
    setCookie(token);
  }
  return token;
};

export const setToken = async (token: string) => {
  startSession();
  const change = ++changes;
  latest = { token };
  activeToken = token;
  const stored = await inOrder(() => store(token));
  if (change !== changes || !stored) return;
  latest = undefined;
  setCookie(token);
};

/** Saves the account that the next start will most likely open. */
export const storeLastAccount = (accountId: string) =>
  // Skip this after a log-out that finished first.
  inOrder(async () => activeToken !== null && encryptedStorage.setItem(ACCOUNT_KEY, accountId));

export const readLastAccount = () => inOrder(() => encryptedStorage.getItem(ACCOUNT_KEY));

/** Removes a token. If that fails, overwrites it with an empty string. */
const forget = async (name: string, { removeItem, setItem }: typeof storage, key: string) => {
  try {
    await removeItem(key);
  } catch (error) {
    generalLogger.error(`Error clearing token in ${name} storage:`, error);
    await setItem(key, '').catch(() => {});
  }
};

/** Signs out on this device. `getToken` returns null until the next `setToken`, even if the storage fails. */
export const clearToken = async () => {
  startSession();
  changes += 1;
  latest = { token: null };
  const wasSignedIn = activeToken !== null;
  activeToken = null;
  void clearWebViewCookie(webViewConfig.host, webViewConfig.authCookieName).catch(() => {});
  await inOrder(async () => {
    for (const key of SECRETS) await forget('encrypted', encryptedStorage, key);
    await forget('async', storage, LEGACY_KEY);
    await forgetLocalAuth().catch((error: unknown) => generalLogger.error('Error clearing biometrics:', error));
  });
  // Only after the token is removed, because the other tabs read it again.
  if (wasSignedIn) notifyOtherTabs();
};
