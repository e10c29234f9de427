import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

// iPhones keep two sets, and a page that opens brings back what the other one still holds: both always hold the same.
const stores =
  Platform.OS === 'ios' ? ([{ iosCookieStore: 'webKit' }, { iosCookieStore: 'foundation' }] as const) : [undefined];

const inEachStore = (run: (store: (typeof stores)[number]) => Promise<unknown>) => Promise.all(stores.map(run));

/** Gives the in-app web pages of that address a cookie that ends with the app. */
export const setWebViewCookie = async (url: string, name: string, value: string) => {
  const cookie = { name, value, path: '/', secure: url.startsWith('https:') };
  await inEachStore((store) => CookieManager.set(url, cookie, store));
};

export const clearWebViewCookie = async (url: string, name: string) => {
  await inEachStore((store) => CookieManager.clearByName(url, name, store));
};

/** A cookie that the service has set. */
export const getServiceCookie = async (url: string, name: string): Promise<string | undefined> =>
  (await CookieManager.get(url))[name]?.value;
