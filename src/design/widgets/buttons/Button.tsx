import { type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { plainText } from '../../foundations/text/plainText';
import { useColor } from '../../foundations/theme/colors';
import { Spinner } from '../basics/VelorSpinner';
import { ButtonBox, type ButtonBoxProps, centredRow } from './ButtonBox';
import { ButtonContext, type ButtonState } from './ButtonContext';
import { ButtonLabel } from './ButtonParts';
import { type ButtonVariant, buttonVariants } from './buttonVariants.data';

export type ButtonProps = Pick<
  ButtonBoxProps,
  'onPress' | 'onDisabledPress' | 'hitSlop' | 'testID' | 'accessibilityLabel'
> & {
  variant?: ButtonVariant;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle> | ((state: ButtonState) => StyleProp<ViewStyle>);
  /** Text becomes the button's label. */
  children?: ReactNode;
};

export const Button = ({
  variant = 'primary',
  loading = false,
  disabled = false,
  style,
  children,
  ...props
}: ButtonProps) => {
  const [pressed, setPressed] = useState(false);
  const look = buttonVariants[variant];
  const backgroundColor = useColor(disabled ? look.inactiveBackgroundColor : look.backgroundColor);
  const borderColor = useColor(disabled ? look.inactiveBorderColor : look.borderColor);
  const color = useColor(disabled ? look.inactiveColor : look.color);
  const hidesBorder = pressed && look.hideBorderOnPress;
  const state = useMemo(() => ({ variant, loading, disabled, pressed }), [variant, loading, disabled, pressed]);
  const callerStyle = useMemo(() => (typeof style === 'function' ? style(state) : style), [style, state]);
  const text = plainText(children);
  return (
    <ButtonContext.Provider value={state}>
      <ButtonBox
        accessibilityLabel={text}
        {...props}
        disabled={disabled}
        busy={loading}
        onPressedChange={setPressed}
        overlay={[styles.overlay, { backgroundColor: look.pressedOverlayColor }]}
        style={[
          styles.pill,
          { backgroundColor, borderColor },
          hidesBorder && { borderColor: 'transparent', borderWidth: 0 },
          callerStyle,
        ]}
      >
        {loading ? (
          <Spinner size="small" color={color} />
        ) : text === undefined ? (
          children
        ) : (
          <ButtonLabel>{text}</ButtonLabel>
        )}
      </ButtonBox>
    </ButtonContext.Provider>
  );
};

const styles = StyleSheet.create({
  pill: { ...centredRow, height: 48, paddingHorizontal: 20, borderRadius: 100, borderWidth: 1, position: 'relative' },
  overlay: { borderRadius: 100 },
});
