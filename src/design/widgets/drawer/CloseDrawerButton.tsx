import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { useSinglePress } from '../../foundations/layout/useSinglePress';
import { useColor } from '../../foundations/theme/colors';
import { Buttons } from '../buttons/older/Buttons';
import { useIsModalOpen } from '../modals/modalPlace';

type CloseDrawerButtonProps = { type?: 'X' | 'Done'; safeTop: number; onPress: () => void };

export const CloseDrawerButton = ({ type, safeTop, onPress }: CloseDrawerButtonProps) => {
  const fill = useColor('icon.primary');
  // A closing drawer ignores further presses: callers that toggle `show` would open it again.
  const dismiss = useSinglePress(useIsModalOpen() ? onPress : undefined);
  if (type === 'X') {
    return (
      <PressableOpacityV2
        accessibilityLabel="Close"
        onPress={dismiss}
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
        <Buttons.Text text="Done" onPress={dismiss} hitSlop={15} />
      </View>
    )
  );
};

const styles = StyleSheet.create({
  cross: { position: 'absolute', right: 16 },
  done: { position: 'absolute', right: 16 },
});
