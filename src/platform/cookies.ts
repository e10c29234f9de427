import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

// iPhones have two cookie stores, and opening a page copies from one to the other: always change both.
const stores =
  Platform.OS === 'ios' ? ([{ iosCookieStore: 'webKit' }, { iosCookieStore: 'foundation' }] as const) : [undefined];

const inEachStore = (run: (store: (typeof stores)[number]) => Promise<unknown>) => Promise.all(stores.map(run));

const cookieOf = (url: string, name: string, value: string) => ({
  name,
  value,
  path: '/',
  secure: url.startsWith('https:'),
});

/** Sets a session cookie for in-app web pages of this address. */
export const setWebViewCookie = async (url: string, name: string, value: string) => {
  await inEachStore((store) => CookieManager.set(url, cookieOf(url, name, value), store));
};

export const clearWebViewCookie = async (url: string, name: string) => {
  // Old Android web views can't delete a single cookie: overwrite it with an expired one.
  await (Platform.OS === 'android'
    ? CookieManager.set(url, { ...cookieOf(url, name, ''), maxAge: 0 })
    : inEachStore((store) => CookieManager.clearByName(url, name, store)));
};

/** Reads a cookie set by the service. */
export const getServiceCookie = async (url: string, name: string): Promise<string | undefined> =>
  (await CookieManager.get(url))[name]?.value;
