/*
 * Shows a drawer with headings, a table of fees by net deposits and a list of questions. It holds
 * no state: the screen decides through `show` and learns through `onDismiss` that it should close.
 * Amounts and fees are displayed as they arrive, in the order of `feeTiers`, with no calculation
 * here. A divider precedes each tier except the first, so three tiers get two dividers and none
 * sits right below the column headings.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { DrawerModal } from '../../../design/widgets/drawer/DrawerModal';
import { FeesFAQList } from '../widgets/FeesFAQList';
import type { PlatformFeesContent } from './PlatformFeeSummaryScreen';

/**
 * Joins the query's object with the two props for visibility, so that the screen can spread the
 * object unchanged.
 */
type InfoDrawerProps = NonNullable<PlatformFeesContent['platformFeesInfo']> & { show: boolean; onDismiss: () => void };

/** Explains how the fee depends on the amount deposited. */
export const PlatformFeesInfoDrawer = ({
  show,
  onDismiss,
  eyebrow,
  title,
  subtitle,
  feeTiers,
  faqs,
}: InfoDrawerProps) => (
  <DrawerModal show={show} onDismiss={onDismiss} closeButtonType="X" label={title ?? ''}>
    <VelorText.SubtitleTwo color="accent.core" style={styles.besideClose}>
      {eyebrow}
    </VelorText.SubtitleTwo>
    <Spacer.V spacing={1} />
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
    <Spacer.V spacing={5} />
    <BorderedBox role="table" style={styles.box}>
      <View role="row" style={styles.row}>
        <VelorText.SubtitleTwo role="columnheader">Net Deposits</VelorText.SubtitleTwo>
        <VelorText.SubtitleTwo role="columnheader">Velor Advisory Fee</VelorText.SubtitleTwo>
      </View>
      {feeTiers?.map(({ netDeposits, fee }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <View role="row" style={styles.row}>
            <VelorText.BodyTwo role="cell">{netDeposits}</VelorText.BodyTwo>
            <VelorText.BodyTwo role="cell">{fee}</VelorText.BodyTwo>
          </View>
        </Fragment>
      ))}
    </BorderedBox>
    <Spacer.V spacing={2} />
    <FeesFAQList faqs={faqs} />
    <Spacer.V spacing={4} />
  </DrawerModal>
);

/**
 * `besideClose` keeps the eyebrow, the topmost text, clear of the X button. Heading and tiers
 * share `row`, which puts both columns at the same outer edges.
 */
const styles = StyleSheet.create({
  besideClose: { paddingRight: 32 },
  box: { paddingHorizontal: 16, paddingVertical: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 12 },
});
