import { Linking } from 'react-native';

import { storage } from './storage';

const KEY = 'links/launch-link-before-restart';

let launchLink: string | null = null;

/** The link that opened the app. Null after a restart of the code, when the system returns the same link again. */
export const takeLaunchLink = async () => {
  const [link, followed] = await Promise.all([Linking.getInitialURL(), storage.getItem(KEY).catch(() => null)]);
  launchLink = link ?? null;
  // Storage can fail, as when it is full. The link is followed all the same.
  if (followed !== null) await storage.removeItem(KEY).catch(() => {});
  return launchLink === followed ? null : launchLink;
};

/** Call before restarting the code. */
export const rememberLaunchLink = async () => {
  // If this fails, the link is followed twice: not worth stopping the restart.
  if (launchLink) await storage.setItem(KEY, launchLink).catch(() => {});
};
