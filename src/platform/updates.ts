import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

import { rememberLaunchLink } from './launchLink';

/** Over-the-air updates of the app's code. */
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

/** Restarts the app's code, also in builds without updates. */
export const reloadApp = async () => {
  await rememberLaunchLink();
  await reloadAppAsync();
};
