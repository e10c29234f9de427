import type { ColorToken } from '../../foundations/theme/palettes';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'quaternary' | 'destructive';

type ButtonLook = {
  backgroundColor: ColorToken;
  color: ColorToken;
  borderColor: ColorToken;
  inactiveBackgroundColor: ColorToken;
  inactiveBorderColor: ColorToken;
  inactiveColor: ColorToken;
  inactiveColorOpacity?: number;
  pressedOverlayColor: string;
  hideBorderOnPress?: boolean;
};

const unfilled = {
  backgroundColor: 'transparent',
  inactiveBackgroundColor: 'transparent',
  pressedOverlayColor: 'rgba(0, 0, 0, 0.03)',
} as const;

export const buttonVariants: Record<ButtonVariant, ButtonLook> = {
  primary: {
    backgroundColor: 'button.primary',
    color: 'text.onButton.primary',
    borderColor: 'button.primary',
    inactiveBackgroundColor: 'states.inactive',
    inactiveBorderColor: 'states.inactive',
    inactiveColor: 'text.onButton.primary',
    pressedOverlayColor: 'rgba(0, 0, 0, 0.3)',
    hideBorderOnPress: true,
  },
  secondary: {
    ...unfilled,
    color: 'text.onSecondary',
    borderColor: 'button.secondary',
    inactiveBorderColor: 'states.inactive',
    inactiveColor: 'states.inactive',
  },
  tertiary: {
    ...unfilled,
    color: 'text.onTertiary',
    borderColor: 'surface.divider',
    inactiveBorderColor: 'surface.divider',
    inactiveColor: 'states.inactive',
  },
  quaternary: {
    ...unfilled,
    color: 'text.onQuarternary',
    borderColor: 'transparent',
    inactiveBorderColor: 'transparent',
    inactiveColor: 'states.inactive',
  },
  destructive: {
    ...unfilled,
    color: 'states.error',
    borderColor: 'surface.divider',
    inactiveBorderColor: 'surface.divider',
    inactiveColor: 'states.error',
    inactiveColorOpacity: 0.5,
  },
};
