import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ENABLE_FENDO_DESIGN_SYSTEM } from '../core/flags/keys';
import { useFeatureFlag } from '../core/flags/reads';
import { getSocket } from '../core/socket/socket';
import { useDispatch } from '../core/store/hooks';
import { settled } from '../core/store/settled';
import { ThemeContext } from '../design/foundations/theme/Context';
import { EnvironmentFrame } from '../design/widgets/basics/EnvironmentFrame';
import { AlertHost } from '../design/widgets/feedback/AlertHost';
import { onBackButton } from '../platform/backButton';
import { pressBack } from './backPress';
import { NavigationContext } from './hooks';
import type { NavigationSource } from './host/HostContext';
import { NavigationHost } from './host/NavigationHost';
import { AppProviders } from './providers/AppProviders';

const Pages = ({ navigation }: { navigation: NavigationSource }) => {
  const dispatch = useDispatch();
  useEffect(() => onBackButton(() => dispatch(pressBack())), [dispatch]);
  useEffect(() => void settled(getSocket(dispatch)), [dispatch]);
  return (
    <EnvironmentFrame>
      <GestureHandlerRootView style={styles.container}>
        <NavigationContext value={navigation}>
          <AppProviders>
            <NavigationHost {...navigation} />
          </AppProviders>
        </NavigationContext>
      </GestureHandlerRootView>
    </EnvironmentFrame>
  );
};

/** Everything that is drawn once the app stands. Builds for trying things out have a coloured frame. */
export const Root = ({ navigation }: { navigation: NavigationSource }) => (
  <ThemeContext.DefaultProvider
    useFendoFF={useFeatureFlag(ENABLE_FENDO_DESIGN_SYSTEM, false, { allowUninitialized: true })}
  >
    <Pages navigation={navigation} />
    <AlertHost />
  </ThemeContext.DefaultProvider>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
