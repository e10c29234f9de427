import type { ReactElement } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { byDesign } from '../../../foundations/byDesign';
import { Spacer } from '../../../foundations/layout/Spacer';
import { useThrottle } from '../../../foundations/layout/useThrottle';
import { VelorText } from '../../../foundations/text/Text';
import { useColor, useLightOrDark } from '../../../foundations/theme/colors';
import type { ColorToken } from '../../../foundations/theme/palettes';
import { Button } from '../Button';
import { ButtonBox, type ButtonBoxProps, centredRow } from '../ButtonBox';
import { ButtonLabel } from '../ButtonParts';
import type { ButtonVariant } from '../buttonVariants.data';

type Look = { background: ColorToken; label: ColorToken; border?: ColorToken };
type VariantLook = { active: Look; inactive: Look; pressedOverlayOpacity: number; fendoVariant: ButtonVariant };

const textButton = (label: ColorToken, fendoVariant: ButtonVariant): VariantLook => ({
  active: { background: 'transparent', label },
  inactive: { background: 'transparent', label: 'states.inactive' },
  pressedOverlayOpacity: 0.02,
  fendoVariant,
});

const variants = {
  primary: {
    active: { background: 'button.primary', label: 'text.onButton.primary' },
    inactive: { background: 'states.inactive', label: 'text.onButton.primary' },
    pressedOverlayOpacity: 0.3,
    fendoVariant: 'primary',
  },
  secondary: {
    active: { background: 'transparent', label: 'text.onButton.secondary', border: 'text.onButton.secondary' },
    inactive: { background: 'transparent', label: 'states.inactive', border: 'states.inactive' },
    pressedOverlayOpacity: 0.03,
    fendoVariant: 'secondary',
  },
  tertiary: textButton('text.onButton.tertiary', 'tertiary'),
  card: textButton('accent.core', 'quaternary'),
} satisfies Record<string, VariantLook>;

type VDLButtonVariant = keyof typeof variants;

export const isVDLButtonVariant = (value: unknown): value is VDLButtonVariant =>
  typeof value === 'string' && Object.hasOwn(variants, value);

type PressHandler = (event: GestureResponderEvent) => void;

type VDLButtonProps = Pick<ButtonBoxProps, 'hitSlop' | 'testID'> & {
  variant: VDLButtonVariant;
  text?: string;
  onPress?: PressHandler;
  /** Called on a press while inactive, to explain why. */
  onInactivePress?: PressHandler;
  active?: boolean;
  loading?: boolean;
  /** Full width of its parent. */
  fixed?: boolean;
  textColor?: string;
  LeftElement?: ReactElement;
  RightElement?: ReactElement;
  style?: StyleProp<ViewStyle>;
  fendoStyle?: StyleProp<ViewStyle>;
};

const ignore = () => {};

/** Shared by both looks. */
const usePressTarget = ({
  text,
  active = true,
  loading,
  onPress = ignore,
  onInactivePress,
  hitSlop,
}: VDLButtonProps) => {
  const press = useThrottle(onPress);
  const inactivePress = useThrottle(onInactivePress ?? ignore);
  return {
    accessibilityLabel: text,
    disabled: !active,
    onPress: press,
    onDisabledPress: onInactivePress && inactivePress,
    loading,
    hitSlop,
  };
};

const OlderLook = (props: VDLButtonProps) => {
  const { variant, text, active = true, fixed = true, textColor, LeftElement, RightElement, style } = props;
  const { pressedOverlayOpacity, ...looks } = variants[variant];
  const look: Look = active ? looks.active : looks.inactive;
  const backgroundColor = useColor(look.background);
  const labelColor = useColor(look.label);
  const borderColor = useColor(look.border ?? look.background);
  const overlayColor = useLightOrDark('#000000', '#FFFFFF');
  const { loading, ...pressTarget } = usePressTarget(props);
  return (
    <ButtonBox
      {...pressTarget}
      testID={props.testID}
      busy={loading}
      overlay={{ backgroundColor: overlayColor, opacity: pressedOverlayOpacity }}
      style={[styles.button, { backgroundColor, borderColor }, fixed && styles.fixed, style]}
    >
      {loading ? (
        <ActivityIndicator size={16} color={textColor || labelColor} accessibilityLabel="Loading" />
      ) : (
        <>
          {LeftElement}
          {LeftElement && <Spacer.H spacing={1} />}
          <VelorText.Button centered overrideColor={textColor || labelColor}>
            {text}
          </VelorText.Button>
          {RightElement && <Spacer.H spacing={1} />}
          {RightElement}
        </>
      )}
    </ButtonBox>
  );
};

const FendoLook = (props: VDLButtonProps) => {
  const { variant, text, fixed = true, textColor, LeftElement, RightElement } = props;
  return (
    <Button
      {...usePressTarget(props)}
      variant={variants[variant].fendoVariant}
      style={[props.fendoStyle, fixed && styles.fixed]}
    >
      {LeftElement}
      {LeftElement && <Spacer.H spacing={1} />}
      <ButtonLabel style={{ color: textColor }}>{text}</ButtonLabel>
      {!LeftElement && RightElement && <Spacer.H spacing={1} />}
      {!LeftElement && RightElement}
    </Button>
  );
};

export const VDLButton = byDesign(OlderLook, FendoLook);

const styles = StyleSheet.create({
  button: { ...centredRow, height: 48, paddingHorizontal: 20, borderWidth: 1, borderRadius: 4 },
  fixed: { width: '100%' },
});
