import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressableOpacityV2 } from '../../design/foundations/layout/Pressable';
import { useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';
import { signedInTabScreens, type TabName } from '../area';
import { NavTabIcon } from './NavTabIcon';
import { useHideOnKeyboardDidShow } from './useHideOnKeyboardDidShow';

type VelorTabBarProps = { current: string; onPress: (tab: TabName) => void };

export const VelorTabBar = ({ current, onPress }: VelorTabBarProps) => {
  const { show } = useHideOnKeyboardDidShow();
  const { bottom } = useSafeAreaInsets();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const borderColor = useColorSetting_DEPRECATED('navBar.line');
  return (
    <View>
      {show && (
        <View role="tablist" style={[styles.bar, { backgroundColor, borderColor, paddingBottom: bottom }]}>
          {signedInTabScreens.map((tab) => (
            <PressableOpacityV2
              key={tab}
              role="tab"
              aria-selected={tab === current}
              style={styles.tab}
              onPress={() => onPress(tab)}
            >
              <NavTabIcon focused={tab === current} iconName={tab} />
            </PressableOpacityV2>
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1 },
  tab: { flex: 1, height: 52, paddingBottom: 4 },
});
