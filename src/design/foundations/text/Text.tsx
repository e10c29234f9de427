import { Children, type ComponentProps, Fragment, memo, type PropsWithChildren } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';

import { VelorPressable } from '../layout/Pressable';
import { Spacer } from '../layout/Spacer';
import { useColor, useColorSetting_DEPRECATED } from '../theme/colors';
import type { LegacyColor } from '../theme/legacyColors';
import type { ColorToken } from '../theme/palettes';
import { VelorTextStyles } from './styles.data';
import { type TextKey, type TextStyleOptions, useMakeTextStyles } from './textStyles';

type TextElementProps = ComponentProps<typeof Text>;

type VelorTextProps = Omit<TextElementProps, 'onPress' | 'hitSlop' | 'style'> &
  Omit<TextStyleOptions, 'baseStyle' | 'velorColor_DEPRECATED'> & {
    velorColor_DEPRECATED_PREFER_color?: LegacyColor;
  };

/** Makes pressable text usable with the keyboard in browsers. */
const keyboardPress = (onPress: TextElementProps['onPress']) =>
  Platform.OS === 'web' &&
  onPress && { tabIndex: 0, onKeyDown: (event: never) => (event as KeyboardEvent).key === 'Enter' && onPress(event) };

/** Base of all text in the app. Ignores the system's font size. */
export const InlineText = ({ onPress, style, ...props }: TextElementProps) => (
  <Text
    role={onPress && 'link'}
    {...props}
    {...keyboardPress(onPress)}
    onPress={onPress}
    // In a row, text shrinks by default in browsers but not on phones.
    style={[styles.text, style]}
    allowFontScaling={false}
    textBreakStrategy="simple"
  />
);

export const makeText = (baseStyle: TextKey, defaultColor: ColorToken = 'text.primary') => {
  const role = baseStyle.startsWith('heading') ? 'heading' : undefined;
  return memo(
    ({
      color,
      velorColor_DEPRECATED_PREFER_color: velorColor_DEPRECATED,
      overrideColor,
      centered,
      style,
      ...rest
    }: VelorTextProps) => {
      const options = { baseStyle, color, velorColor_DEPRECATED, overrideColor, centered, style };
      return <InlineText role={role} {...rest} style={useMakeTextStyles(options, defaultColor)} />;
    },
  );
};

const makePressableText = (baseStyle: TextKey, defaultColor?: ColorToken) =>
  VelorPressable(makeText(baseStyle, defaultColor));

export const VelorText = {
  Badge: makePressableText('badge', 'text.hyperlink'),
  SubtitleOne: makePressableText('subtitle-1'),
  SubtitleTwo: makePressableText('subtitle-2'),
  BodyOne: makePressableText('body-1'),
  BodyTwo: makePressableText('body-2'),
  Button: makePressableText('button', 'text.hyperlink'),
  Caption: makePressableText('caption', 'text.secondary'),
  NavRoobert: makePressableText('nav-roobert', 'text.secondary'),
  Overline: makePressableText('overline'),
  Heading1: makePressableText('heading-1'),
  Heading2: makePressableText('heading-2'),
  Heading3: makePressableText('heading-3'),
  MoneyDisplayCents_DEPRECATED: makePressableText('money-display-cents'),
  MoneyOne: makePressableText('money-1'),
  MoneyTwo: makePressableText('money-2'),
  MoneyThree: makePressableText('money-3'),
  MoneyFour: makePressableText('money-4'),
  MoneyFive: makePressableText('money-5'),
};

// Styled parts inside a text: they inherit its font and size.

export const VelorHighlight = memo(({ children }: PropsWithChildren) => (
  <InlineText style={{ color: useColor('text.hyperlink') }}>{children}</InlineText>
));

type UnderlineProps = PropsWithChildren<{ vdlColor?: ColorToken; onPress?: TextElementProps['onPress'] }>;

export const VelorUnderline = memo(({ children, vdlColor, onPress }: UnderlineProps) => {
  const color = useColor(vdlColor ?? 'text.primary');
  return (
    <InlineText onPress={onPress} style={[VelorTextStyles.underline, vdlColor && { color }]}>
      {children}
    </InlineText>
  );
});

export const VelorBold = memo(({ children, useCalloutColor }: PropsWithChildren<{ useCalloutColor?: boolean }>) => {
  const color = useColorSetting_DEPRECATED('calloutText.text');
  return <InlineText style={[VelorTextStyles.bold, useCalloutColor && { color }]}>{children}</InlineText>;
});

export const VelorCallout = memo(({ children }: PropsWithChildren) => {
  const color = useColorSetting_DEPRECATED('calloutText.text');
  const backgroundColor = useColorSetting_DEPRECATED('calloutText.highlight');
  return <InlineText style={{ fontWeight: '500', color, backgroundColor }}>{children}</InlineText>;
});

type ParagraphProps = PropsWithChildren<{ spacing?: number; padLast?: boolean }>;

export const VelorParagraph = ({ children, spacing = 4, padLast = false }: ParagraphProps) =>
  Children.toArray(children).map((child, place, all) => (
    <Fragment key={place}>
      {child}
      {(padLast || place < all.length - 1) && <Spacer.V spacing={spacing} />}
    </Fragment>
  ));

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
