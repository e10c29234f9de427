import { Linking } from 'react-native';

import { storage } from './storage';

const KEY = 'links/launch-link-before-restart';

let launchLink: string | null = null;

/** The link that opened the app. The system gives it again when only the code starts anew: then it counts no more. */
export const takeLaunchLink = async () => {
  const [link, followed] = await Promise.all([Linking.getInitialURL(), storage.getItem(KEY)]);
  launchLink = link ?? null;
  if (followed !== null) await storage.removeItem(KEY);
  return launchLink === followed ? null : launchLink;
};

/** Called before the code starts anew. */
export const rememberLaunchLink = async () => {
  // Without it a link is followed twice: no reason to stay.
  if (launchLink) await storage.setItem(KEY, launchLink).catch(() => {});
};
