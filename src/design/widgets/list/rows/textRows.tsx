import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../foundations/icons/Icon';
import { VelorIcon } from '../../../foundations/icons/VelorIcon';
import { Row } from '../../../foundations/layout/Layout';
import { VelorPressable } from '../../../foundations/layout/Pressable';
import { Spacer } from '../../../foundations/layout/Spacer';
import { VelorText } from '../../../foundations/text/Text';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import { InfoBubble, type InfoBubbleProps } from '../../basics/InfoBubble';
import { Cell, ListRow } from '../Cell';
import { Bullet, ListItemIcon } from '../cellParts';
import { ListText, Title } from '../ListText';

export type PressState = { isPressable?: boolean };
type Texts = { title?: ReactNode; subtitle?: ReactNode };

type TextRowProps = Texts &
  PressState & {
    overline?: string;
    highlightTitle?: boolean;
    hideIcon?: boolean;
    /** Replaces the chevron. */
    iconText?: string;
    /** Fades the row, which still takes presses. */
    disabled?: boolean;
    left?: ReactNode;
    right?: ReactNode;
    minHeight?: number;
  };

export const TextRow = ({
  title,
  subtitle,
  overline,
  highlightTitle = false,
  hideIcon = false,
  iconText,
  disabled = false,
  left,
  right,
  minHeight,
  isPressable = false,
}: TextRowProps) => {
  const isHigh = Boolean(overline) || (Boolean(title) && Boolean(subtitle));
  return (
    <Cell
      overline={overline}
      minHeight={minHeight || (isHigh ? 64 : 48)}
      justifyContent="center"
      style={{ opacity: disabled ? 0.7 : 1 }}
    >
      {left && (
        <>
          {left}
          <Spacer.H spacing={3} />
        </>
      )}
      <ListText title={title} subtitle={subtitle} highlightTitle={highlightTitle} />
      {right}
      {isPressable &&
        !hideIcon &&
        (iconText ? <VelorText.SubtitleTwo color="text.primary">{iconText}</VelorText.SubtitleTwo> : <ListItemIcon />)}
    </Cell>
  );
};

type AccordionProps = { title?: string; expanded?: boolean; children?: ReactNode };

const PressableAccordion = VelorPressable(({ title, expanded = false, children }: AccordionProps) =>
  expanded ? (
    <>
      <Cell minHeight={32}>
        <ListText title={title} />
        <ListItemIcon direction="down" />
      </Cell>
      {children}
    </>
  ) : (
    <TextRow title={title} isPressable />
  ),
);

export const AccordionRow = (props: ComponentProps<typeof PressableAccordion>) => (
  <PressableAccordion aria-expanded={Boolean(props.expanded)} {...props} />
);

const Done = () => <VelorIcon.Checkmark complete />;

type AvatarProps = PressState & { title?: string; avatar?: ReactNode; showComplete?: boolean };

export const AvatarRow = ({ title, avatar, showComplete = false, isPressable = false }: AvatarProps) => (
  <Cell minHeight={64} justifyContent="center">
    <Row>
      <Title text={title} />
      <Spacer.H spacing={5} />
      {avatar}
    </Row>
    {isPressable && !showComplete ? <ListItemIcon /> : <Done />}
  </Cell>
);

export const CheckRow = ({ title, subtitle, overline, isPressable }: Texts & PressState & { overline?: string }) => (
  <Cell overline={overline} minHeight={64} justifyContent="center">
    <ListText title={title} subtitle={subtitle} />
    {isPressable ? <ListItemIcon /> : <Done />}
  </Cell>
);

export const OverlineRow = ({ title, subtitle, header }: Texts & { header?: string }) => (
  <Cell overline={header} minHeight={64}>
    <ListText title={title} subtitle={subtitle} />
    <ListItemIcon />
  </Cell>
);

type NumberedProps = Texts & { index: number; showIcon?: boolean };

export const NumberedRow = ({ index, title, subtitle, showIcon = true }: NumberedProps) => (
  <Cell minHeight={64}>
    <View style={styles.item}>
      <Title text={`${index}.`} />
      <Spacer.H spacing={4} />
      <ListText title={title} subtitle={subtitle} />
    </View>
    {showIcon && <ListItemIcon />}
  </Cell>
);

type BulletProps = Texts & { noPadding?: boolean; noSpacing?: boolean; titleColor?: LegacyColor };

export const BulletRow = ({ title, subtitle, noPadding = false, noSpacing = false, titleColor }: BulletProps) => (
  <Cell paddingVertical={noSpacing || noPadding ? 0 : undefined} minHeight={noSpacing ? 0 : undefined}>
    <Bullet />
    <View style={styles.item}>
      <Spacer.H spacing={4} />
      <ListText
        title={<VelorText.BodyOne velorColor_DEPRECATED_PREFER_color={titleColor}>{title}</VelorText.BodyOne>}
        subtitle={subtitle}
      />
    </View>
  </Cell>
);

export const PencilRow = ({ title, subtitle }: Texts) => (
  <Cell minHeight={subtitle ? 64 : 48}>
    <ListText title={title} subtitle={subtitle} />
    <Spacer.H spacing={4} />
    <Icon.Pencil width={20} height={20} />
  </Cell>
);

export const InfoRow = ({ title, subtitle, ...bubble }: Texts & InfoBubbleProps) => (
  <ListRow minHeight={48}>
    <ListText title={title} subtitle={subtitle} />
    <Spacer.H spacing={4} />
    <View style={styles.top}>
      <Spacer.V spacing={1} />
      <InfoBubble {...bubble} />
    </View>
  </ListRow>
);

export const InfoPressRow = ({ title, onPress }: { title?: string; onPress?: () => void }) => (
  <ListRow minHeight={48}>
    <ListText title={title} />
    {onPress && <VelorIcon.InformationCircle width={20} height={20} colorSetting="text.tertiary" onPress={onPress} />}
  </ListRow>
);

const styles = StyleSheet.create({
  item: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', alignSelf: 'stretch' },
  top: { alignSelf: 'flex-start' },
});
