import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DynamicIcons } from '../../../../design/foundations/icons/DynamicIcons';
import { Icon } from '../../../../design/foundations/icons/Icon';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { filmColors } from './colors.data';

type ControlProps = { onPress: () => void; size?: number };

const ControlIcon = ({ name, onPress, children }: { name: string; onPress: () => void; children: ReactNode }) => (
  <Buttons.CircleIcon
    active
    size={36}
    backgroundColorSetting="Buttons.circle.background.darkCircle"
    accessibilityLabel={name}
    onPress={onPress}
  >
    {children}
  </Buttons.CircleIcon>
);

export const PlayButton = ({ onPress, size = 20 }: ControlProps) => (
  <ControlIcon name="Play" onPress={onPress}>
    <View style={styles.play}>
      <DynamicIcons.ClippyPlay width={size} height={size} color={filmColors.mark} />
    </View>
  </ControlIcon>
);

export const PauseButton = ({ onPress, size = 20 }: ControlProps) => (
  <ControlIcon name="Pause" onPress={onPress}>
    <DynamicIcons.ClippyPause width={size} height={size} color={filmColors.mark} />
  </ControlIcon>
);

export const RestartButton = ({ onPress, size = 16 }: ControlProps) => (
  <ControlIcon name="Restart" onPress={onPress}>
    <Icon.ReplayV2 color="white" height={size} />
  </ControlIcon>
);

// Shifts the triangle a little to the right, so that it looks centered.
const styles = StyleSheet.create({ play: { left: 1 } });
