/*
 * Draws a legend row made of an optional dot, a label that takes the spare width, and figures at
 * the right end. The plain row leaves its figures to the caller as children. The variant with a
 * percentage builds on it and picks those children by the amount: dollars and a share if there is
 * one, otherwise a button to add money.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { Icon } from '../../../design/foundations/icons/Icon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorColors } from '../../../design/foundations/theme/legacyPalette.data';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { ListItemBase } from '../../../design/widgets/list/Cell';

type ListItemAllocationDataProps = PropsWithChildren<{
  label?: string | null;
  /** Color of the dot before the label. */
  color?: string;
  /**
   * Falls back to text.primary when left out.
   */
  textColor?: ColorToken;
}>;

/** Legend row for one slice of a chart. The children are its figures. */
export const ListItemAllocationData = ({ label, color, textColor, children }: ListItemAllocationDataProps) => (
  <ListItemBase minHeight={48} paddingVertical={0} style={styles.cell}>
    <Row>
      {color ? <View style={[styles.dot, { backgroundColor: color }]} /> : null}
      <View style={styles.label}>
        <VelorText.SubtitleOne color={textColor ?? 'text.primary'}>{label}</VelorText.SubtitleOne>
      </View>
      <View style={styles.figures}>{children}</View>
    </Row>
  </ListItemBase>
);

/**
 * A share of exactly 0 beside a nonzero amount is shown as "<1%", so that money which is there
 * doesn't read as nothing.
 */
type AllocationListItemWithPercentageProps = {
  /**
   * Null, undefined and 0 are treated alike: the row then shows the Add button.
   */
  amount?: number | null;
  /**
   * Used only with a nonzero amount; otherwise the dot takes a fixed shade from the palette.
   */
  color?: string;
  label?: string | null;
  /** From 0 to 1. */
  percent: number;
  /**
   * Reachable only while the amount is zero or missing, as the button isn't rendered otherwise.
   */
  onPressAdd?: () => void;
};

/** Amount allocated to one slice, or a button to add money to it. */
export const AllocationListItemWithPercentage = ({
  amount,
  color,
  label,
  percent,
  onPressAdd,
}: AllocationListItemWithPercentageProps) => (
  <ListItemAllocationData label={label} color={amount ? color : VelorColors.black[200]}>
    {amount ? (
      <>
        <VelorText.BodyOne color="text.secondary" style={styles.figure}>
          {numberFormat.formatAsDollars(amount)}
        </VelorText.BodyOne>
        <VelorText.Caption style={styles.figure}>
          {percent === 0 ? '<1%' : numberFormat.formatAsPercent(percent, 0, false)}
        </VelorText.Caption>
      </>
    ) : (
      <PressableOpacityV2 onPress={onPressAdd} hitSlop={12} style={styles.add}>
        <Icon.Plus width={10} height={10} velorColor="primary" />
        <Spacer.H spacing={1} />
        <VelorText.Button>Add</VelorText.Button>
      </PressableOpacityV2>
    )}
  </ListItemAllocationData>
);

/**
 * Tabular digits are equally wide, so right-aligned figures line up from row to row.
 */
const styles = StyleSheet.create({
  cell: { justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6, marginRight: 12 },
  label: { flex: 1, marginRight: 12, marginVertical: 8 },
  figures: { alignItems: 'flex-end' },
  figure: { fontVariant: ['tabular-nums'] },
  add: { flexDirection: 'row', alignItems: 'center' },
});
