import { useCallback, useRef } from 'react';

import { webViewConfig } from './config/config';
import { settings } from './config/settings';

const { services, sites, partnerDomains, detourDomains } = settings;

const EMPTY_FRAMES = ['about:blank', 'about:srcdoc'];

/** Partners' pages and everything that is no web page open outside. */
export const belongsInside = (url: string) =>
  !partnerDomains.some((domain) => url.includes(domain)) && (/^https?:/i.test(url) || EMPTY_FRAMES.includes(url));

export const readAddress = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const domainOf = (address: string) => readAddress(address)?.hostname.replace(/^www\./, '');

const ownDomains = [
  webViewConfig.host,
  ...Object.values(services),
  sites.main,
  sites.mainDomain,
  sites.secondary,
  sites.helpCentre,
].map(domainOf);

const webClient = new URL(webViewConfig.host).origin;

/** Only these pages may ask the app for something. */
export const isOfWebClient = (address: string) => readAddress(address)?.origin === webClient;

/** Who wants a link to be opened: a foreign page has no business in the app. */
export type LinkAsker = { isForeign?: boolean };

export interface Journey {
  /** The address that the app was told to open, and the page that it led to, once that has come. */
  told: string;
  first?: string;
  isTopFrame: boolean;
}

/**
 * Whether a page inside the app may go on to an address there. Other sites open outside: on Android each page inside
 * gets the camera without a question as soon as the app may use it.
 */
export const mayGoOnInside = (address: string, { told, first, isTopFrame }: Journey) => {
  if (!belongsInside(address)) return false;
  // Until the first page has come its address may forward, through whatever sites.
  if (!first || !isTopFrame || EMPTY_FRAMES.includes(address)) return true;
  const domain = domainOf(address);
  const known = [...ownDomains, ...detourDomains, domainOf(told), domainOf(first)];
  return known.some((each) => each && (domain === each || domain?.endsWith(`.${each}`)));
};

/** Keeps a `WebPage` to where it may go on; `openOutside` gets all else. */
export const usePageInside = (told: string, openOutside: (address: string, asker: LinkAsker) => unknown) => {
  const first = useRef<{ told: string; address: string }>(undefined);
  const shown = useRef<string>(undefined);
  const onShown = useCallback(
    (address?: string) => {
      shown.current = address;
      if (address && first.current?.told !== told) first.current = { told, address };
    },
    [told],
  );
  const mayLoad = useCallback(
    (address: string, { isTopFrame }: { isTopFrame: boolean }) => {
      const ledTo = first.current?.told === told ? first.current.address : undefined;
      const isInside = mayGoOnInside(address, { told, first: ledTo, isTopFrame });
      if (!isInside) void openOutside(address, { isForeign: !isTopFrame || !isOfWebClient(shown.current ?? '') });
      return isInside;
    },
    [told, openOutside],
  );
  return { onShown, mayLoad };
};
