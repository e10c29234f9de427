import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../foundations/icons/Icon';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import { type ButtonBoxProps, centredRow } from '../ButtonBox';
import { PressableHighlight } from './PressableHighlight';

type CircleVariant = 'highlighted' | 'white' | 'dark';

const backgrounds: Record<CircleVariant, LegacyColor> = {
  highlighted: 'Buttons.circle.background.highlight',
  white: 'Buttons.circle.background.whiteCircle',
  dark: 'Buttons.circle.background.darkCircle',
};

const iconColors: Record<CircleVariant, LegacyColor> = {
  highlighted: 'Buttons.circle.icon.highlight',
  white: 'Buttons.circle.icon.black',
  dark: 'Buttons.circle.icon.highlight',
};

const getCircleButtonBackgroundColorSetting = (active: boolean, variant?: CircleVariant): LegacyColor => {
  if (variant) return backgrounds[variant];
  return active ? 'activeButton.arrow.background' : 'inactiveButton.arrow.background';
};

const getCircleButtonIconColorSetting = (active: boolean, variant?: CircleVariant): LegacyColor => {
  if (variant) return iconColors[variant];
  return active ? 'velorIcon.active' : 'velorIcon.inactive';
};

type CircleIconButtonProps = Pick<ButtonBoxProps, 'onPress' | 'hitSlop' | 'testID' | 'accessibilityLabel'> & {
  active?: boolean;
  variant?: CircleVariant;
  size?: number;
  backgroundColorSetting?: LegacyColor;
  children?: ReactNode;
};

export const CircleIconButton = ({
  active = false,
  variant,
  size = 48,
  backgroundColorSetting,
  ...props
}: CircleIconButtonProps) => (
  <PressableHighlight
    {...props}
    active={active}
    velorBackground={backgroundColorSetting ?? getCircleButtonBackgroundColorSetting(active, variant)}
    buttonStyle={[styles.circle, { width: size, height: size }]}
  />
);

type CircleArrowButtonProps = CircleIconButtonProps & { iconColorSetting?: LegacyColor; direction?: string };

export const CircleArrowButton = ({ iconColorSetting, direction = 'forward', ...props }: CircleArrowButtonProps) => (
  <CircleIconButton accessibilityLabel={direction === 'forward' ? 'Next' : 'Back'} {...props}>
    <View style={direction !== 'forward' && styles.mirrored}>
      <Icon.ArrowForward
        width={24}
        height={24}
        velorColor={iconColorSetting ?? getCircleButtonIconColorSetting(Boolean(props.active), props.variant)}
      />
    </View>
  </CircleIconButton>
);

/** `playIconSize` is ignored; kept for older callers. */
type CircleVideoButtonProps = CircleIconButtonProps & { iconColorSetting?: LegacyColor; playIconSize?: number };

export const CircleVideoButton = ({
  iconColorSetting,
  playIconSize: _playIconSize,
  ...props
}: CircleVideoButtonProps) => (
  <CircleIconButton accessibilityLabel="Play video" {...props}>
    <View style={styles.play}>
      <Icon.PlayIconV2
        color={iconColorSetting ?? getCircleButtonIconColorSetting(Boolean(props.active), props.variant)}
      />
    </View>
  </CircleIconButton>
);

const styles = StyleSheet.create({
  circle: { ...centredRow, borderRadius: 100 },
  mirrored: { transform: [{ scaleX: -1 }] },
  play: { marginLeft: 2 },
});
