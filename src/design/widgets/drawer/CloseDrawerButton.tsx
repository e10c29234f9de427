import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { useColor } from '../../foundations/theme/colors';
import { Buttons } from '../buttons/older/Buttons';

export const CloseDrawerButton = ({ type, onPress }: { type?: 'X' | 'Done'; onPress: () => void }) => {
  const fill = useColor('icon.primary');
  if (type === 'X') {
    return (
      <PressableOpacityV2 accessibilityLabel="Close" onPress={onPress} hitSlop={10} style={styles.cross}>
        <VelorIcon.Close width={24} height={24} fill={fill} />
      </PressableOpacityV2>
    );
  }
  return (
    type === 'Done' && (
      <View style={styles.done}>
        <Buttons.Text text="Done" onPress={onPress} hitSlop={15} />
      </View>
    )
  );
};

const styles = StyleSheet.create({
  cross: { position: 'absolute', top: 16, right: 16 },
  done: { position: 'absolute', top: 21, right: 16 },
});
