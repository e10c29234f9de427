/** Reloads the page, but not offline: the browser would show its own error page. */
export const reloadApp = async () => {
  if (navigator.onLine) location.reload();
};

/** Each page load already gets the newest code. */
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
