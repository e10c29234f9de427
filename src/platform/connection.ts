import NetInfo from '@react-native-community/netinfo';

// Else it asks a public address again and again whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells at once, and on every change, whether the phone has a connection. */
export const watchConnection = (listener: (isConnected: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener(isConnected === true));
