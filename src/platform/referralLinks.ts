import { Linking } from 'react-native';

import { takeLaunchLink } from './launchLink';
import { linkParams } from './linkParams';
import type { ReferralLinks } from './referralLinks.types';
import { openShareSheet } from './share';

let follow: ((link: string) => void) | undefined;
let waiting: string | undefined;

/**
 * Links that the system hands over. The maker of the referral links has no package for this version of the toolkit
 * yet: what only its service knows, the link of the install above all, is missing here.
 */
export const referralLinks: ReferralLinks = {
  setIdentity: () => {},
  setTimeToLive: () => {},
  listen: () => {
    Linking.addEventListener('url', ({ url }) => {
      if (follow) follow(url);
      else waiting = url;
    });
  },
  subscribe: (listener) => {
    follow = (link) => listener({ params: linkParams(link) });
    const open = (launchLink?: string | null) => {
      // The one tapped last counts.
      const link = waiting ?? launchLink;
      waiting = undefined;
      if (link) follow?.(link);
    };
    takeLaunchLink().then(open, (error: unknown) => {
      listener({ error });
      open();
    });
  },
  getFirstReferringParams: () => Promise.resolve(null),
  createUniversalObject: () =>
    Promise.resolve({
      showShareSheet: ({ messageBody = '' }, _link, control) =>
        openShareSheet({ message: [messageBody, control.$desktop_url].filter(Boolean).join(' ') }),
    }),
  // The system would hand it back to the app, or to the browser.
  openLink: async (link) => (follow ? follow(link) : Linking.openURL(link)),
};
