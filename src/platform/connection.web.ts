/** Calls back on each change of the connection, and once immediately. */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  const tell = () => listener(navigator.onLine);
  const events = ['online', 'offline'];
  for (const event of events) window.addEventListener(event, tell);
  tell();
  return () => {
    for (const event of events) window.removeEventListener(event, tell);
  };
};
