import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import type { ColorToken } from '../../foundations/theme/palettes';
import { SduiIcon } from '../../server/SduiIcon';
import { MultiSelectIndicatorIcon, type MultiSelectIndicatorIconProps, RadioSelectedIcon } from './SelectIndicators';

export type LightDarkIcon = { lightDarkAsset: { light: string; dark: string } };

export type SelectV2Props = {
  title?: string;
  /** Replaces the title. */
  Title?: ReactNode;
  subtitle?: string | null;
  Subtitle?: ReactNode;
  selected?: boolean;
  multi?: boolean;
  /** A press leaves the page immediately: screen readers announce a button instead of an option. */
  opensNextPage?: boolean;
  onPress?: () => void;
  noBorders?: boolean;
  /** More content inside the card, below its row. */
  children?: ReactNode;
  icon?: LightDarkIcon | null;
  disabled?: boolean;
  /** Style of the frame. */
  overrideStyles?: StyleProp<ViewStyle>;
  /** Style of the frame's content. */
  paddingStyle?: StyleProp<ViewStyle>;
  overrideBorderColor?: ColorToken;
  multiSelectIndicatorIconProps?: MultiSelectIndicatorIconProps;
};

const serverIcon = ({ lightDarkAsset: { light, dark } }: LightDarkIcon) =>
  ({ __typename: 'RemoteLightDarkIcon', lightDarkAsset: { __typename: 'IconUriLightDark', light, dark } }) as const;

export const SelectV2 = ({
  title,
  Title,
  subtitle,
  Subtitle,
  selected = false,
  multi = false,
  opensNextPage = false,
  onPress,
  noBorders = false,
  children,
  icon,
  disabled = false,
  overrideStyles,
  paddingStyle = noBorders ? styles.bare : styles.padded,
  overrideBorderColor,
  multiSelectIndicatorIconProps,
}: SelectV2Props) => {
  const borderColor = useColor(overrideBorderColor ?? (selected ? 'states.selected' : 'surface.divider'));
  const border = selected ? styles.thickBorder : styles.thinBorder;
  const titleNode = Title ?? (
    <VelorText.SubtitleOne color={disabled ? 'text.tertiary' : 'text.primary'}>{title}</VelorText.SubtitleOne>
  );
  const subtitleNode = Subtitle ?? (subtitle ? <VelorText.Caption>{subtitle}</VelorText.Caption> : null);
  return (
    <View style={[!noBorders && [styles.bordered, border, { borderColor }], overrideStyles]}>
      <PressableOpacityV2
        {...(opensNextPage ? { role: 'button' } : { role: multi ? 'checkbox' : 'radio', 'aria-checked': selected })}
        active={!disabled}
        onPress={onPress}
        style={[styles.row, paddingStyle, Boolean(children) && styles.asHighAsItsTexts]}
      >
        <View style={styles.texts}>
          {icon ? (
            <View style={styles.iconAndTitle}>
              <SduiIcon icon={serverIcon(icon)} width={24} height={24} style={styles.icon} />
              <View style={styles.texts}>{titleNode}</View>
            </View>
          ) : (
            titleNode
          )}
          {subtitleNode && <Spacer.V spacing={icon ? 2 : 1} />}
          {subtitleNode}
        </View>
        {multi && <MultiSelectIndicatorIcon selected={selected} {...multiSelectIndicatorIconProps} />}
        {!multi && !icon && (
          <View style={styles.radio}>
            <RadioSelectedIcon selected={selected} />
          </View>
        )}
      </PressableOpacityV2>
      {/* Outside the pressable: screen readers can't reach anything inside it. */}
      {children ? <View style={[paddingStyle, styles.further]}>{children}</View> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  bare: { minHeight: 72, paddingVertical: 20 },
  padded: { minHeight: 70, paddingVertical: 20, paddingHorizontal: 16 },
  bordered: { borderRadius: 4 },
  // The outer size stays the same when the border gets thicker.
  thickBorder: { borderWidth: 1.5, margin: 0 },
  thinBorder: { borderWidth: 1, margin: 0.5 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  asHighAsItsTexts: { minHeight: 0 },
  further: { minHeight: 0, paddingTop: 0 },
  texts: { flexShrink: 1 },
  iconAndTitle: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 13 },
  radio: { paddingLeft: 12 },
});
