import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { byDesign } from '../../../foundations/byDesign';
import { PressableOpacityV2 } from '../../../foundations/layout/Pressable';
import { Spacer } from '../../../foundations/layout/Spacer';
import { VelorText } from '../../../foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../foundations/theme/colors';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import type { ColorToken } from '../../../foundations/theme/palettes';
import { Spinner } from '../../basics/VelorSpinner';
import { Button } from '../Button';
import { type ButtonBoxProps, centredRow } from '../ButtonBox';
import { ButtonLabel } from '../ButtonParts';
import { PressableHighlight } from './PressableHighlight';

type PressProps = Pick<ButtonBoxProps, 'onPress' | 'testID'> & { text?: string };

const ignore = () => {};

/** Adds an element with some space before the label. */
const withLeft = (LeftComponent: ReactElement | undefined, label: ReactNode) =>
  LeftComponent ? (
    <>
      {LeftComponent}
      <Spacer.H spacing={2} />
      {label}
    </>
  ) : (
    label
  );

type PrimaryButtonProps = PressProps & {
  active?: boolean;
  loading?: boolean;
  pressed?: boolean;
  stretch?: boolean;
  marginLeft?: number;
  vdlBackground?: ColorToken;
  borderColor?: string;
  borderColorV2?: ColorToken;
  color?: ColorToken;
  disabledStyle?: boolean;
  LeftComponent?: ReactElement;
  styleOverrides?: StyleProp<ViewStyle>;
};

export const PrimaryButton = byDesign<PrimaryButtonProps>(
  ({
    text,
    active = false,
    loading = false,
    vdlBackground = active ? 'button.primary' : 'states.inactive',
    borderColor = 'transparent',
    borderColorV2,
    color = 'text.onButton.primary',
    disabledStyle = false,
    LeftComponent,
    styleOverrides,
    ...props
  }) => {
    const tokenBorder = useColor(borderColorV2 ?? 'transparent');
    const labelColor = useColor(color);
    const look = { borderColor: borderColorV2 ? tokenBorder : borderColor, opacity: disabledStyle ? 0.6 : 1 };
    return (
      <PressableHighlight
        {...props}
        accessibilityLabel={text}
        active={active}
        busy={loading}
        vdlBackground={vdlBackground}
        borderRadius={3}
        buttonStyle={[styles.main, styles.outlined, look, styleOverrides]}
      >
        {withLeft(
          LeftComponent,
          loading ? (
            <Spinner size="small" color={labelColor} />
          ) : (
            <VelorText.Button centered color={color}>
              {text}
            </VelorText.Button>
          ),
        )}
      </PressableHighlight>
    );
  },
  ({ text, active, onPress, testID, loading, color, stretch, LeftComponent, styleOverrides }) => (
    <Button
      accessibilityLabel={text}
      disabled={!active}
      onPress={onPress}
      testID={testID}
      loading={loading}
      variant={color === 'states.error' || color === 'states.danger' ? 'destructive' : 'primary'}
      style={[stretch && styles.stretch, styleOverrides]}
    >
      {withLeft(LeftComponent, <ButtonLabel>{text}</ButtonLabel>)}
    </Button>
  ),
);

type AlternateButtonProps = PressProps & {
  stretch?: boolean;
  marginLeft?: number;
  color?: ColorToken;
  borderColor?: string;
  backgroundColorSetting?: LegacyColor;
  LeftComponent?: ReactElement;
  styleOverrides?: StyleProp<ViewStyle>;
  fendoStyle?: StyleProp<ViewStyle>;
};

export const AlternateButton = byDesign<AlternateButtonProps>(
  ({
    text,
    color = 'text.onButton.secondary',
    borderColor,
    backgroundColorSetting = 'button.alternate.background',
    LeftComponent,
    styleOverrides,
    fendoStyle: _fendoStyle,
    ...props
  }) => {
    const labelColor = useColor(color);
    return (
      <PressableHighlight
        {...props}
        active
        velorBackground={backgroundColorSetting}
        borderRadius={3}
        buttonStyle={[styles.main, styles.outlined, { borderColor: borderColor || labelColor }, styleOverrides]}
      >
        {withLeft(
          LeftComponent,
          <VelorText.Button centered color={color}>
            {text}
          </VelorText.Button>,
        )}
      </PressableHighlight>
    );
  },
  ({ text, onPress, testID, stretch, fendoStyle, LeftComponent }) => (
    <Button variant="secondary" onPress={onPress} testID={testID} style={[stretch && styles.stretch, fendoStyle]}>
      {withLeft(LeftComponent, <ButtonLabel>{text}</ButtonLabel>)}
    </Button>
  ),
);

type AsyncButtonProps = PressProps & {
  status: 'disabled' | 'pressed' | 'active';
  alternate?: boolean;
  borderColor?: string;
};

/** Allows one request at a time: only takes presses while `status` is "active". */
export const AsyncButton = ({ status, alternate, onPress, ...props }: AsyncButtonProps) => {
  if (!['disabled', 'pressed', 'active'].includes(status)) return null;
  const active = status === 'active';
  const pressed = status === 'pressed';
  if (alternate) return <AlternateButton {...props} onPress={active ? onPress : ignore} />;
  return <PrimaryButton {...props} onPress={onPress} active={active} pressed={pressed} loading={pressed} />;
};

export const BorderButton = (props: PrimaryButtonProps) => (
  <PrimaryButton
    vdlBackground="transparent"
    color="text.onButton.secondary"
    borderColor={useColorSetting_DEPRECATED('button.alternate.borderColor')}
    {...props}
  />
);

export const DestructiveButton = ({ text, loading, onPress }: PressProps & { loading?: boolean }) => (
  <PrimaryButton
    active
    text={text}
    loading={loading}
    onPress={onPress}
    color="states.error"
    borderColorV2="surface.divider"
    vdlBackground="transparent"
  />
);

type TertiaryButtonProps = PressProps & {
  style?: StyleProp<ViewStyle>;
  fendoStyle?: StyleProp<ViewStyle>;
  textColor?: ColorToken;
};

export const TertiaryButton = byDesign<TertiaryButtonProps>(
  ({ text, onPress, testID, style, textColor = 'text.primary' }) => (
    <PressableOpacityV2 onPress={onPress} testID={testID} style={[styles.main, style]}>
      <VelorText.Button centered color={textColor}>
        {text}
      </VelorText.Button>
    </PressableOpacityV2>
  ),
  ({ text, onPress, testID, fendoStyle }) => (
    <Button variant="tertiary" onPress={onPress} testID={testID} style={fendoStyle}>
      {text}
    </Button>
  ),
);

const styles = StyleSheet.create({
  main: { ...centredRow, height: 48, paddingHorizontal: 16 },
  outlined: { borderWidth: 1 },
  stretch: { flex: 1 },
});
