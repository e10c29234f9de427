/** Calls back on each change of the connection, and once immediately. */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  const notify = () => listener(navigator.onLine);
  const events = ['online', 'offline'];
  for (const event of events) window.addEventListener(event, notify);
  notify();
  return () => {
    for (const event of events) window.removeEventListener(event, notify);
  };
};
