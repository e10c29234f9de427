/*
 * Lays out old and new fees as a table with one row per deposit level, followed by an optional
 * disclaimer. The first two columns are left to `Table`, while the third brings its own header and
 * cells, which are tinted to look like one band. The disclaimer keeps the state of its own drawer,
 * so opening it doesn't involve the table.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useStocksAccentColor_SHOULD_COME_FROM_SERVER } from '../../../../design/foundations/theme/strategyColors';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { Table } from '../../widgets/Table';
import { useDrawerState } from '../../widgets/useDrawerState';
import type { PageOf } from './types';

type SchedulePage = PageOf<'PricingAnnouncementPageFeeSchedule'>;

type NewFeeProps = { value: string | null; style: StyleProp<ViewStyle>; isFirst: boolean; isLast: boolean };

/** Table cell. The cells of the column form one band with round ends. */
const NewFee = ({ value, style, isFirst, isLast }: NewFeeProps) => {
  // The colour comes from a hook, which is why the cell is a component. Called directly in
  // `renderCell`, the hook would run once per row, and the number of hook calls would change with
  // the number of rows.
  const backgroundColor = useStocksAccentColor_SHOULD_COME_FROM_SERVER(0.12);
  // With three rows, index 0 gets round top corners, index 1 none and index 2 round bottom
  // corners. A single row is both first and last, so all four of its corners are round.
  return (
    <View role="cell" style={[style, { backgroundColor }, styles.new, isFirst && styles.first, isLast && styles.last]}>
      <VelorText.BodyTwo>{value}</VelorText.BodyTwo>
    </View>
  );
};

/**
 * `details` may be null. The drawer then has an empty label and shows just its button below blank
 * texts.
 */
const Disclaimer = ({ text, details }: NonNullable<SchedulePage['disclaimer']>) => {
  const { isOpen, open, close } = useDrawerState();
  // The icon is small for a finger, so the slop widens the touch area by 12 on each side: 14 + 24
  // = 38 points across.
  return (
    <View style={styles.disclaimer}>
      <VelorText.Caption>{text}</VelorText.Caption>
      <PressableOpacityV2 accessibilityLabel="More information" onPress={open} hitSlop={12}>
        <VelorIcon.InformationCircle width={14} height={14} />
      </PressableOpacityV2>
      <Drawer show={isOpen} onDismiss={close} label={details?.title ?? ''}>
        <VelorText.Heading3>{details?.title}</VelorText.Heading3>
        <Spacer.V spacing={2} />
        <VelorText.BodyTwo color="text.secondary">{details?.body}</VelorText.BodyTwo>
        <Spacer.V spacing={8} />
        <VDLButton variant="primary" text="Close" onPress={close} />
      </Drawer>
    </View>
  );
};

/** Old and new fees, by amount deposited. */
export const PricingAnnouncementPageFeeSchedule = ({ title, rows, disclaimer }: SchedulePage) => {
  // Null becomes an empty list, so that the cell renderer can read `fees.length`. Rows are keyed
  // by `netDeposits`, so that text has to differ from row to row.
  const fees = rows ?? [];
  return (
    <>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      <Spacer.V spacing={5} />
      <Table
        rows={fees}
        keyExtractor={({ netDeposits }) => netDeposits ?? ''}
        style={styles.table}
        columns={[
          { key: 'netDeposits', label: 'Net Deposits', width: '50%' },
          { key: 'current', label: 'Old', width: '25%' },
          {
            key: 'new',
            label: 'New',
            width: '25%',
            // The header stays outside the band: it has no tint, and its bottom padding separates
            // it from the first cell. It is centred like the cells below it.
            renderHeader: ({ value, style }) => (
              <View role="columnheader" style={[style, styles.newHead]}>
                <VelorText.SubtitleTwo color="accent.core">{value}</VelorText.SubtitleTwo>
              </View>
            ),
            renderCell: ({ value, style, rowIndex }) => (
              <NewFee value={value} style={style} isFirst={rowIndex === 0} isLast={rowIndex === fees.length - 1} />
            ),
          },
        ]}
      />
      <Spacer.V spacing={3} />
      {disclaimer && <Disclaimer {...disclaimer} />}
    </>
  );
};

const styles = StyleSheet.create({
  table: { padding: 16 },
  newHead: { paddingBottom: 8, alignItems: 'center' },
  new: { alignItems: 'center' },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  disclaimer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
