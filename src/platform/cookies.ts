import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

// iPhones keep two sets, and a page that opens brings back what the other one still holds: both always hold the same.
const stores =
  Platform.OS === 'ios' ? ([{ iosCookieStore: 'webKit' }, { iosCookieStore: 'foundation' }] as const) : [undefined];

const inEachStore = (run: (store: (typeof stores)[number]) => Promise<unknown>) => Promise.all(stores.map(run));

const cookieOf = (url: string, name: string, value: string) => ({
  name,
  value,
  path: '/',
  secure: url.startsWith('https:'),
});

/** Gives the in-app web pages of that address a cookie that ends with the app. */
export const setWebViewCookie = async (url: string, name: string, value: string) => {
  await inEachStore((store) => CookieManager.set(url, cookieOf(url, name, value), store));
};

export const clearWebViewCookie = async (url: string, name: string) => {
  // Old web views of Android can't delete a single one: there it is overwritten with one that has expired.
  await (Platform.OS === 'android'
    ? CookieManager.set(url, { ...cookieOf(url, name, ''), maxAge: 0 })
    : inEachStore((store) => CookieManager.clearByName(url, name, store)));
};

/** A cookie that the service has set. */
export const getServiceCookie = async (url: string, name: string): Promise<string | undefined> =>
  (await CookieManager.get(url))[name]?.value;
