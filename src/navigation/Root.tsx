import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { ENABLE_FENDO_DESIGN_SYSTEM } from '../core/flags/keys';
import { useFeatureFlag } from '../core/flags/reads';
import { _getCurrentRoute } from '../core/navigation/queries';
import { useStartFailed } from '../core/session';
import { getSocket } from '../core/socket/socket';
import { useDispatch } from '../core/store/hooks';
import { logFailure } from '../core/store/logFailure';
import { ThemeContext } from '../design/foundations/theme/Context';
import { EnvironmentFrame } from '../design/widgets/basics/EnvironmentFrame';
import { AlertHost } from '../design/widgets/feedback/AlertHost';
import { onBackButton } from '../platform/backButton';
import { keepFocusInView } from '../platform/focusInView';
import { GestureRoot } from '../platform/GestureRoot';
import { pressBack } from './backPress';
import { NavigationContext } from './hooks';
import type { NavigationSource } from './host/HostContext';
import { NavigationHost } from './host/NavigationHost';
import { AppProviders } from './providers/AppProviders';

/** Whether there is a page to render. Before the first page is known, rendering behind the cover would be wasted. */
const useHasPage = ({ getState, subscribe }: NavigationSource) => {
  const isSplash = useSyncExternalStore(subscribe, () => _getCurrentRoute(getState())?.routeName === 'Splash');
  const hasFailed = useStartFailed();
  const [hasPage, setHasPage] = useState(false);
  if (!hasPage && (!isSplash || hasFailed)) setHasPage(true);
  return hasPage;
};

const Pages = ({ navigation }: { navigation: NavigationSource }) => {
  const dispatch = useDispatch();
  useEffect(() => onBackButton(() => dispatch(pressBack())), [dispatch]);
  useEffect(keepFocusInView, []);
  useEffect(() => void logFailure(getSocket(dispatch)), [dispatch]);
  return (
    <EnvironmentFrame>
      <GestureRoot style={styles.container}>
        <NavigationContext value={navigation}>
          <AppProviders>{useHasPage(navigation) && <NavigationHost {...navigation} />}</AppProviders>
        </NavigationContext>
      </GestureRoot>
    </EnvironmentFrame>
  );
};

/** Root component of the running app. Test builds have a coloured frame. */
export const Root = ({ navigation }: { navigation: NavigationSource }) => (
  <ThemeContext.DefaultProvider
    useFendoFF={useFeatureFlag(ENABLE_FENDO_DESIGN_SYSTEM, false, { allowUninitialized: true })}
  >
    <Pages navigation={navigation} />
    <AlertHost />
  </ThemeContext.DefaultProvider>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
