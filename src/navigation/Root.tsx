import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { env } from '../core/config/config';
import { useColorSetting_DEPRECATED } from '../design/foundations/theme/colors';
import { ThemeContext } from '../design/foundations/theme/Context';
import { frameColors } from './frames.data';
import type { NavigationSource } from './host/HostContext';
import { NavigationHost } from './host/NavigationHost';
import type { Navigator } from './router/navigator';

type Props = { navigator: Navigator; source: NavigationSource };

/** Builds for development and for trying out are framed, so that nobody takes them for the real thing. */
const Frame = ({ navigator, source }: Props) => (
  <View
    style={[
      styles.container,
      env !== 'prod' && styles[env],
      { backgroundColor: useColorSetting_DEPRECATED('background') },
    ]}
  >
    <GestureHandlerRootView style={styles.container}>
      <NavigationHost root={navigator} {...source} />
    </GestureHandlerRootView>
  </View>
);

export const Root = (props: Props) => (
  <ThemeContext.DefaultProvider useFendoFF={false}>
    <Frame {...props} />
  </ThemeContext.DefaultProvider>
);

const styles = StyleSheet.create({
  container: { flex: 1 },
  dev: { borderWidth: 1, borderColor: frameColors.dev },
  sand: { borderWidth: 1, borderColor: frameColors.sand },
});
