export const reloadApp = async () => location.reload();

/** Every load of the page brings the newest code. */
export const updates = {
  isEmergencyLaunch: false,
  isEmbeddedLaunch: true,
  runtimeVersion: null,
  channel: null,
  updateId: null,
  check: async () => ({ isAvailable: false, isRollback: false }),
  fetch: async () => {},
  restart: reloadApp,
};
