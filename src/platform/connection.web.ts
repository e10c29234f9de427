/** Tells on every change whether the browser has a connection, and at the start. */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  const tell = () => listener(navigator.onLine);
  const events = ['online', 'offline'];
  for (const event of events) window.addEventListener(event, tell);
  tell();
  return () => {
    for (const event of events) window.removeEventListener(event, tell);
  };
};
