import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

import { rememberLaunchLink } from './launchLink';

/** Code that replaces the build's own without a visit to the store. */
export const updates = {
  isEmergencyLaunch: Updates.isEmergencyLaunch,
  isEmbeddedLaunch: Updates.isEmbeddedLaunch,
  runtimeVersion: Updates.runtimeVersion,
  channel: Updates.channel,
  updateId: Updates.updateId,
  check: async () => {
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    return { isAvailable, isRollback: isRollBackToEmbedded };
  },
  fetch: async () => {
    await Updates.fetchUpdateAsync();
  },
  restart: async () => {
    await rememberLaunchLink();
    await Updates.reloadAsync();
  },
};

/** Starts the app's code again, also in builds that take no updates. */
export const reloadApp = async () => {
  await rememberLaunchLink();
  await reloadAppAsync();
};
