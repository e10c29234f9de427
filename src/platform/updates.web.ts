/** Without a connection the browser would put an error page of its own in place of the app. */
export const reloadApp = async () => {
  if (navigator.onLine) location.reload();
};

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
