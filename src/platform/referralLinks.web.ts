import type { LinkParams, ReferralLinks } from './referralLinks.types';
import { reportToLocalService } from './reportToLocalService';
import { openShareSheet } from './share';

const report = (call: string, data: unknown) => reportToLocalService('referral-links', call, data);

const FIRST_LINK = 'referral-links/first';

/**
 * Reads a link from the page's hash, `#%2Bnon_branch_link=…`, and removes it, so that a reload doesn't follow it again.
 */
const takeLink = (): LinkParams | undefined => {
  const params: LinkParams = Object.fromEntries(new URLSearchParams(location.hash.slice(1)));
  if (!params['+non_branch_link'] && !params.$deeplink_path && !params.$canonical_identifier) return undefined;
  history.replaceState(history.state, '', location.pathname + location.search);
  try {
    if (!localStorage.getItem(FIRST_LINK)) localStorage.setItem(FIRST_LINK, JSON.stringify(params));
  } catch {
    // The storage is full: the link is followed all the same.
  }
  return params;
};

// Read immediately: the app asks for the install link before it subscribes.
let waiting = takeLink();

export const referralLinks: ReferralLinks = {
  setIdentity: (userId) => report('setIdentity', { userId }),
  setTimeToLive: () => {},
  // The page's address keeps the links.
  listen: () => {},
  subscribe: (listener) => {
    const deliver = (params = takeLink()) => {
      if (params) listener({ params });
    };
    deliver(waiting);
    waiting = undefined;
    addEventListener('hashchange', () => deliver());
  },
  getFirstReferringParams: async () => JSON.parse(localStorage.getItem(FIRST_LINK) ?? 'null'),
  createUniversalObject: async (identifier, object) => ({
    showShareSheet: (share, link, control) => {
      report('share', { identifier, object, share, link, control });
      return openShareSheet({ message: share.messageBody ?? '', url: control.$desktop_url });
    },
  }),
  openLink: async (link) => report('openLink', { link }),
};
