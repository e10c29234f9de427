import { StyleSheet } from 'react-native';

import { useTrackTap } from '../../../core/analytics/contentTracking';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { useColor } from '../../../design/foundations/theme/colors';
import { lazyDrawer } from '../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import type { Periods } from './shownChange';

const PerformanceSettings = lazyDrawer(() => import('./PerformanceSettings'), 'PerformanceSettings');

export const SetPerformanceSettingsButton = ({ periods }: { periods: Periods }) => {
  const { isOpen, toggle } = useToggle();
  const borderColor = useColor('surface.divider');
  const trackTap = useTrackTap({ entryPoint: 'blended_home', componentId: 'blended_home_performance_settings' });
  const open = () => {
    toggle();
    trackTap();
  };
  return (
    <>
      <PressableOpacityV2
        accessibilityLabel="Performance settings"
        onPress={open}
        hitSlop={8}
        style={[styles.capsule, { borderColor }]}
      >
        <VelorIcon.Filter width={24} height={24} colorSetting="text.tertiary" />
      </PressableOpacityV2>
      <PerformanceSettings show={isOpen} onDismiss={toggle} periods={periods} />
    </>
  );
};

const styles = StyleSheet.create({
  capsule: {
    width: 50,
    height: 30,
    borderRadius: 24,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
