import { useCallback, useRef } from 'react';

import { webViewConfig } from './config/config';
import { settings } from './config/settings';

const { services, sites, partnerDomains, detourDomains } = settings;

const EMPTY_FRAMES = ['about:blank', 'about:srcdoc'];

/** Partner pages and addresses other than web pages open outside the app. */
export const canOpenInApp = (url: string) =>
  !partnerDomains.some((domain) => url.includes(domain)) && (/^https?:/i.test(url) || EMPTY_FRAMES.includes(url));

export const parseUrl = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const domainOf = (address: string) => parseUrl(address)?.hostname.replace(/^www\./, '');

const ownDomains = [
  webViewConfig.host,
  ...Object.values(services),
  sites.main,
  sites.mainDomain,
  sites.secondary,
  sites.helpCentre,
].map(domainOf);

const webClient = new URL(webViewConfig.host).origin;

/** Only pages of our own web client may send messages to the app. */
export const isWebClientUrl = (address: string) => parseUrl(address)?.origin === webClient;

/** Origin of a request to open a link: links from foreign pages must not navigate in the app. */
export type LinkSource = { isForeign?: boolean };

export interface Journey {
  /** `requested`: the address that the app opened. `first`: the page it led to, once loaded. */
  requested: string;
  first?: string;
  isTopFrame: boolean;
}

/**
 * Whether an in-app page may navigate to an address. Other sites open in the browser: on Android every in-app page can
 * use the camera without asking once the app has permission.
 */
export const mayNavigateInApp = (address: string, { requested, first, isTopFrame }: Journey) => {
  if (!canOpenInApp(address)) return false;
  // Before the first page has loaded, redirects may pass through any site.
  if (!first || !isTopFrame || EMPTY_FRAMES.includes(address)) return true;
  const domain = domainOf(address);
  const known = [...ownDomains, ...detourDomains, domainOf(requested), domainOf(first)];
  return known.some((each) => each && (domain === each || domain?.endsWith(`.${each}`)));
};

/** Limits a `WebPage` to allowed addresses; `openOutside` gets all others. */
export const useInAppPage = (requested: string, openOutside: (address: string, source: LinkSource) => unknown) => {
  const first = useRef<{ requested: string; address: string }>(undefined);
  const shown = useRef<string>(undefined);
  const onShown = useCallback(
    (address?: string) => {
      shown.current = address;
      if (address && first.current?.requested !== requested) first.current = { requested, address };
    },
    [requested],
  );
  const mayLoad = useCallback(
    (address: string, { isTopFrame }: { isTopFrame: boolean }) => {
      const ledTo = first.current?.requested === requested ? first.current.address : undefined;
      const isInside = mayNavigateInApp(address, { requested, first: ledTo, isTopFrame });
      if (!isInside) void openOutside(address, { isForeign: !isTopFrame || !isWebClientUrl(shown.current ?? '') });
      return isInside;
    },
    [requested, openOutside],
  );
  return { onShown, mayLoad };
};
