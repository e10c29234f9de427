import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { useColor } from '../../foundations/theme/colors';
import { Buttons } from '../buttons/older/Buttons';

type CloseDrawerButtonProps = { type?: 'X' | 'Done'; safeTop: number; onPress: () => void };

export const CloseDrawerButton = ({ type, safeTop, onPress }: CloseDrawerButtonProps) => {
  const fill = useColor('icon.primary');
  if (type === 'X') {
    return (
      <PressableOpacityV2
        accessibilityLabel="Close"
        onPress={onPress}
        hitSlop={10}
        style={[styles.cross, { top: safeTop + 16 }]}
      >
        <VelorIcon.Close width={24} height={24} fill={fill} />
      </PressableOpacityV2>
    );
  }
  return (
    type === 'Done' && (
      <View style={[styles.done, { top: safeTop + 21 }]}>
        <Buttons.Text text="Done" onPress={onPress} hitSlop={15} />
      </View>
    )
  );
};

const styles = StyleSheet.create({
  cross: { position: 'absolute', right: 16 },
  done: { position: 'absolute', right: 16 },
});
