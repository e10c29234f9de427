import NetInfo from '@react-native-community/netinfo';

// Else it asks a public address again and again whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells on every change whether the phone has a connection, and at the start as soon as the phone knows. */
export const watchConnection = (listener: (isConnected: boolean) => void) => {
  let isKnown = false;
  return NetInfo.addEventListener(({ type, isConnected }) => {
    // Android begins with "unknown" and "not connected", whatever the truth.
    isKnown ||= type !== 'unknown';
    if (isKnown) listener(isConnected === true);
  });
};
