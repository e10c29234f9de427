import { Linking, Share } from 'react-native';

import type { ReferralLinks } from './referralLinks.types';

/**
 * Links that the system hands over. The maker of the referral links has no package for this version of the toolkit
 * yet: what only its service knows, the link of the install above all, is missing here.
 */
export const referralLinks: ReferralLinks = {
  setIdentity: () => {},
  setTimeToLive: () => {},
  subscribe: (listener) => {
    const open = (link?: string | null) => {
      if (link) listener({ params: { '+non_branch_link': link } });
    };
    Linking.addEventListener('url', ({ url }) => open(url));
    Linking.getInitialURL().then(open, (error: unknown) => listener({ error }));
  },
  getFirstReferringParams: () => Promise.resolve(null),
  createUniversalObject: () =>
    Promise.resolve({
      showShareSheet: ({ messageBody = '' }, _link, control) =>
        Share.share({ message: [messageBody, control.$desktop_url].filter(Boolean).join(' ') }),
    }),
  openLink: (link) => Linking.openURL(link),
};
