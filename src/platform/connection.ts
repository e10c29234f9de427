import NetInfo from '@react-native-community/netinfo';

// By default, the library repeatedly requests a public address to check reachability.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Calls back on each change of the connection, and once as soon as the state is known. */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let isKnown = false;
  return NetInfo.addEventListener(({ type, isConnected }) => {
    // Android first reports "unknown" and "not connected", whatever the real state.
    isKnown ||= type !== 'unknown';
    if (isKnown) listener(isConnected === true);
  });
};
