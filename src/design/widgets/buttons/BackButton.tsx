import { StyleSheet } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';

type BackButtonProps = {
  onPress: () => void;
  /** Ignored; kept for older callers. */
  variant?: string;
};

const touchArea = { top: 30, bottom: 30, left: 40, right: 40 };

export const BackButton = ({ onPress }: BackButtonProps) => (
  <PressableOpacityV2 accessibilityLabel="Back" onPress={onPress} hitSlop={touchArea} style={styles.button}>
    <VelorIcon.ChevronLeft width={20} height={20} colorSetting="icon.primary" />
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  button: { marginLeft: -2, paddingRight: 12, alignSelf: 'stretch', justifyContent: 'center' },
});
