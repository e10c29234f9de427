import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { ownValue } from '../../../../utils/json';
import { byDesign } from '../../../foundations/byDesign';
import { VelorIcon } from '../../../foundations/icons/VelorIcon';
import { explicitFlex, Row } from '../../../foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../foundations/layout/Pressable';
import { Spacer } from '../../../foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../foundations/theme/colors';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import type { ColorToken } from '../../../foundations/theme/palettes';
import { Spinner } from '../../basics/VelorSpinner';
import { Button } from '../Button';
import { type ButtonBoxProps, centredRow } from '../ButtonBox';
import { ButtonIcon, ButtonLabel } from '../ButtonParts';

type PressProps = Pick<ButtonBoxProps, 'onPress' | 'testID'> & { text?: string };

const ignore = () => {};

const icons = {
  InfoCircle: VelorIcon.InformationCircle,
  ShareBoxUp: VelorIcon.ShareBoxUp,
  ChevronDown: VelorIcon.ChevronDown,
  ChevronUp: VelorIcon.ChevronUp,
  ArrowForward: VelorIcon.ArrowForward,
};

const iconNamed = (name = '') => ownValue(icons, name);

type TextButtonProps = Pick<ButtonBoxProps, 'onPress' | 'hitSlop' | 'testID'> & {
  text?: string;
  active?: boolean;
  textColor?: ColorToken;
  iconColor?: ColorToken;
  leftIcon?: string;
  rightIcon?: string;
  loading?: boolean;
  underline?: boolean;
  TextComponent?: ComponentType<{ color?: ColorToken; children?: ReactNode }>;
  stretch?: boolean;
  marginLeft?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
  style?: StyleProp<ViewStyle>;
};

const smallIcon = { width: 12, height: 12 };
const labelIcon = { width: 16, height: 16 };

export const TextButton = byDesign<TextButtonProps>(
  ({
    text,
    onPress,
    active = true,
    textColor = 'text.hyperlink',
    iconColor = active ? textColor : 'states.inactive',
    leftIcon,
    rightIcon,
    loading = false,
    underline = false,
    TextComponent = VelorText.Button,
    stretch = false,
    marginLeft = 0,
    paddingHorizontal = 0,
    paddingVertical = 0,
    hitSlop,
    testID,
    style,
  }) => {
    const LeftIcon = iconNamed(leftIcon);
    const RightIcon = iconNamed(rightIcon);
    return (
      <PressableOpacityV2
        accessibilityLabel={text}
        active={active && !loading}
        onPress={onPress}
        hitSlop={hitSlop}
        testID={testID}
        style={[styles.text, { paddingHorizontal, paddingVertical, marginLeft }, stretch && styles.stretch, style]}
      >
        {LeftIcon && <LeftIcon {...smallIcon} colorSetting={iconColor} />}
        {LeftIcon && <Spacer.H spacing={2} />}
        {loading ? (
          <Spinner size="small" height={16} />
        ) : (
          <TextComponent color={textColor}>{underline ? <VelorUnderline>{text}</VelorUnderline> : text}</TextComponent>
        )}
        {RightIcon && <Spacer.H spacing={2} />}
        {RightIcon && <RightIcon {...smallIcon} colorSetting={iconColor} />}
      </PressableOpacityV2>
    );
  },
  ({
    text,
    onPress,
    active = true,
    textColor = 'text.hyperlink',
    leftIcon,
    rightIcon,
    loading,
    stretch,
    hitSlop,
    testID,
    style,
  }) => {
    const color = useColor(textColor);
    const RightIcon = iconNamed(rightIcon);
    const LeftIcon = RightIcon ? undefined : iconNamed(leftIcon);
    return (
      <Button
        variant="quaternary"
        onPress={loading ? ignore : onPress}
        hitSlop={hitSlop}
        testID={testID}
        disabled={!active}
        style={[styles.fendoText, explicitFlex(stretch ? 1 : 0), style]}
      >
        {LeftIcon && <ButtonIcon {...labelIcon} icon={LeftIcon} />}
        {LeftIcon && <Spacer.H spacing={2} />}
        <ButtonLabel style={{ color }}>{text}</ButtonLabel>
        {RightIcon && <Spacer.H spacing={2} />}
        {RightIcon && <ButtonIcon {...labelIcon} icon={RightIcon} />}
      </Button>
    );
  },
);

type CTATextProps = PressProps & {
  textAlign?: TextStyle['textAlign'];
  velorColor?: LegacyColor;
  rightIcon?: string;
};

export const CTAText = byDesign<CTATextProps>(
  ({ text, onPress, testID, textAlign = 'center', velorColor = 'buttonText', rightIcon }) => {
    const color = useColorSetting_DEPRECATED(velorColor);
    const RightIcon = iconNamed(rightIcon);
    return (
      <PressableOpacityV2 onPress={onPress} testID={testID} style={styles.CTAText}>
        <Row>
          <VelorText.Button velorColor_DEPRECATED_PREFER_color={velorColor} style={{ textAlign }}>
            {text}
          </VelorText.Button>
          {RightIcon && <Spacer.H spacing={2} />}
          {RightIcon && <RightIcon {...labelIcon} fill={color} />}
        </Row>
      </PressableOpacityV2>
    );
  },
  ({ text, onPress, testID, rightIcon }) => {
    const RightIcon = iconNamed(rightIcon);
    return (
      <Button variant="quaternary" onPress={onPress} testID={testID}>
        <ButtonLabel>{text}</ButtonLabel>
        {RightIcon && <Spacer.H spacing={2} />}
        {RightIcon && <ButtonIcon {...labelIcon} icon={RightIcon} />}
      </Button>
    );
  },
);

/** `velorColor` is ignored; kept for older callers. */
export const LinkButton = ({ text, onPress, testID }: PressProps & { velorColor?: LegacyColor }) => (
  <PressableOpacityV2 onPress={onPress} testID={testID} style={styles.link}>
    <VelorText.Button color="text.hyperlink">{text}</VelorText.Button>
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  stretch: { flex: 1 },
  text: { ...centredRow, alignSelf: 'stretch' },
  // Borderless text aligns with its neighbours' edges.
  fendoText: { marginHorizontal: 0, paddingHorizontal: 0 },
  CTAText: { paddingVertical: 10, alignSelf: 'flex-start', justifyContent: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', height: 24, alignSelf: 'flex-start' },
});
