import { type ComponentType, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import type { IconProps } from '../../foundations/icons/Glyph';
import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import { useButtonContext } from './ButtonContext';
import { type ButtonVariant, buttonVariants } from './buttonVariants.data';

type Overrides = { variant?: ButtonVariant; disabled?: boolean };

const useButtonColor = (overrides: Overrides) => {
  const button = useButtonContext();
  const { color, inactiveColor, inactiveColorOpacity } = buttonVariants[overrides.variant ?? button.variant];
  const disabled = overrides.disabled ?? button.disabled;
  return {
    token: disabled ? inactiveColor : color,
    opacity: (disabled && inactiveColorOpacity) || 1,
  };
};

type ButtonLabelProps = Overrides & { style?: StyleProp<TextStyle>; children?: ReactNode };

export const ButtonLabel = ({ variant, disabled, style, children }: ButtonLabelProps) => {
  const { token, opacity } = useButtonColor({ variant, disabled });
  const ownColor = StyleSheet.flatten(style)?.color;
  return (
    <VelorText.Button
      color={token}
      overrideColor={typeof ownColor === 'string' && ownColor ? ownColor : undefined}
      style={StyleSheet.flatten([styles.label, { opacity }, style])}
    >
      {children}
    </VelorText.Button>
  );
};

type ButtonIconProps = Overrides & Omit<IconProps, 'children'> & { icon: ComponentType<IconProps> | ReactElement };

/** An icon in the colour of its button. Elements are rendered unchanged. */
export const ButtonIcon = ({ variant, disabled, icon, fill, ...props }: ButtonIconProps) => {
  const color = useColor(useButtonColor({ variant, disabled }).token);
  if (isValidElement(icon)) return icon;
  const Picture = icon as ComponentType<IconProps>;
  return <Picture {...props} fill={fill ?? color} />;
};

/** Shadow for a button that floats above the page. */
export const ButtonShadow = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.shadow, style]}>{children}</View>
);

const styles = StyleSheet.create({
  label: { textAlign: 'center' },
  shadow: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    boxShadow: '0 12px 44px rgba(0, 0, 0, 0.50)',
  },
});
