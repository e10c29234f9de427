import { clearWebViewCookie, setWebViewCookie } from '../../platform/cookies';
import { followOtherTabs, tellOtherTabs } from '../../platform/otherTabs';
import { outlivesApp } from '../../platform/secureStorage';
import { storage } from '../../platform/storage';
import { createTurns } from '../../platform/turns';
import { webViewConfig } from '../config/config';
import { generalLogger } from '../reporting/loggers';
import { restartApp } from '../ports';
import { SessionEnded, startSession } from '../session';
import { forgetLocalAuth } from '../signIn/localAuth';
import { encryptedStorage } from './encryptedStorage';
import { FIRST_INSTALL_KEY } from './firstInstall';

const KEY = 'velor.token';
const LEGACY_KEY = '@velor:token';
const ACCOUNT_KEY = 'velor.account';
/** Older versions kept what an investor had sent under this key. */
const OLD_ORDERS_KEY = 'velor.orders';

/** Counts instead of what the stores hold, until they have taken it. After a log-out its token is null. */
let latest: { token: string | null } | undefined;
// Rises with every set and clear, so that a read which began before one knows that it is late.
let changes = 0;
let reading: Promise<string | null> | undefined;

/** Reads and changes follow each other: a clear also removes what a read before it was moving. */
const inOrder = createTurns();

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
    // Kept when the secure store refuses: the next call tries again.
    if (await store(token)) await storage.removeItem(LEGACY_KEY);
  } catch (error) {
    generalLogger.error('Failed to migrate token from async storage', error);
  }
  return token;
};

/** What an earlier owner of this phone has left in its keychain signs nobody in. */
const forgetEarlierOwner = async () => {
  if (!outlivesApp() || (await storage.getItem(FIRST_INSTALL_KEY)) !== null) return;
  await encryptedStorage.removeItem(KEY);
  await encryptedStorage.removeItem(OLD_ORDERS_KEY);
  await encryptedStorage.removeItem(ACCOUNT_KEY);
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

/** What this run of the app is signed in with. */
let own: string | null = null;

const startAfresh = () => {
  startSession();
  restartApp();
};

/** In another tab of the browser somebody else may have logged in: this one starts afresh, with their lock. */
const checkOwn = (token: string) => {
  own ??= token;
  if (token === own) return;
  startAfresh();
  throw new SessionEnded();
};

followOtherTabs(() => {
  if (own === null) return;
  own = null;
  startAfresh();
});

/** The signed-in user's token. Asked anew for every request: nobody else keeps it. */
export const getToken = async (): Promise<string | null> => {
  const before = changes;
  const token = latest ? latest.token : await (reading ??= inOrder(readToken).finally(() => (reading = undefined)));
  if (before !== changes) return getToken();
  if (token) {
    checkOwn(token);
    setCookie(token);
  }
  return token;
};

export const setToken = async (token: string) => {
  startSession();
  const change = ++changes;
  latest = { token };
  own = token;
  const stored = await inOrder(() => store(token));
  if (change !== changes || !stored) return;
  latest = undefined;
  setCookie(token);
};

/** The account with which the next start will most likely begin. */
export const keepAccount = (accountId: string) =>
  // Never after a log-out that was quicker.
  inOrder(async () => own !== null && encryptedStorage.setItem(ACCOUNT_KEY, accountId));

export const getKeptAccount = () => inOrder(() => encryptedStorage.getItem(ACCOUNT_KEY));

/** Removes a token, or at least its text where the store won't remove it. */
const forget = async (name: string, { removeItem, setItem }: typeof storage, key: string) => {
  try {
    await removeItem(key);
  } catch (error) {
    generalLogger.error(`Error clearing token in ${name} storage:`, error);
    await setItem(key, '').catch(() => {});
  }
};

/** Signs out on this device. Whatever the stores answer, `getToken` gives null until the next `setToken`. */
export const clearToken = async () => {
  startSession();
  changes += 1;
  latest = { token: null };
  const wasSignedIn = own !== null;
  own = null;
  void clearWebViewCookie(webViewConfig.host, webViewConfig.authCookieName).catch(() => {});
  await inOrder(async () => {
    await forget('encrypted', encryptedStorage, KEY);
    await forget('encrypted', encryptedStorage, OLD_ORDERS_KEY);
    await forget('encrypted', encryptedStorage, ACCOUNT_KEY);
    await forget('async', storage, LEGACY_KEY);
    await forgetLocalAuth().catch((error: unknown) => generalLogger.error('Error clearing biometrics:', error));
  });
  // Not before the token is gone: they read it again.
  if (wasSignedIn) tellOtherTabs();
};
