import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useStartFailed } from '../core/session';
import { useDispatch } from '../core/store/hooks';
import { SomethingWentWrong } from '../navigation/boundaries/UIErrorBoundary';
import { SplashOverlay } from '../navigation/splash/SplashOverlay';
import { watchConnection } from '../platform/connection';
import { normalFlow } from './init';

/** Retries the start when the app becomes active or the connection returns. */
const StartFailed = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    const retry = () => void normalFlow(dispatch);
    const appState = AppState.addEventListener('change', (state) => state === 'active' && retry());
    let wasConnected = true;
    const stopWatching = watchConnection((isConnected) => {
      if (isConnected && !wasConnected) retry();
      wasConnected = isConnected;
    });
    return () => {
      appState.remove();
      stopWatching();
    };
  }, [dispatch]);
  return <SomethingWentWrong />;
};

/** Shown until the user is known. */
export const SplashPage = () => (useStartFailed() ? <StartFailed /> : <SplashOverlay />);
