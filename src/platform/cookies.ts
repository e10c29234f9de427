import CookieManager from '@preeternal/react-native-cookie-manager';

// The web view keeps its cookies apart from those of the app's own requests.
const webView = { iosCookieStore: 'webKit' } as const;

/** Gives the in-app web pages of that address a cookie that ends with the app. */
export const setWebViewCookie = async (url: string, name: string, value: string) => {
  await CookieManager.set(url, { name, value, path: '/', secure: url.startsWith('https:') }, webView);
};

export const clearWebViewCookie = async (url: string, name: string) => {
  await CookieManager.clearByName(url, name, webView);
};

/** A cookie that the service has set. */
export const getServiceCookie = async (url: string, name: string): Promise<string | undefined> =>
  (await CookieManager.get(url))[name]?.value;
