/*
 * Fills a drawer with the parts that make up a fee: an introduction, an optional header, the rows,
 * an optional total and the footnotes. It holds no state, as the parent owns the drawer and passes
 * in the function that closes it.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { FeeValue } from '../../widgets/FeeValue';
import { Mark, Notes } from './Notes';
import type { PageOf } from './types';

type ContentProps = {
  feeBreakdown: NonNullable<PageOf<'PricingAnnouncementPageFeeComparison'>['feeBreakdown']>;
  onClose: () => void;
};

/** Breakdown of the new fee. */
export const StrategyFeesBreakdownDrawerContent = ({ feeBreakdown, onClose }: ContentProps) => {
  const { title, body, header, rows, total, references } = feeBreakdown;
  // Header, rows and total are each left out when null, while the divider and the button stay. Row
  // keys start with the index, so two rows with the same label don't collide: `0 Fee` and `1 Fee`.
  // The total shares an inner View with its mark, which is placed relative to that View.
  return (
    <>
      <VelorText.Heading3>{title}</VelorText.Heading3>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
      <Spacer.V spacing={5} />
      {header && (
        <View style={styles.line}>
          <VelorText.Caption>
            <VelorBold>{header.label}</VelorBold>
          </VelorText.Caption>
          <VelorText.Caption>
            <VelorBold>{header.value}</VelorBold>
          </VelorText.Caption>
        </View>
      )}
      {rows?.map(({ label, value, originalValue }, index) => (
        <View key={`${index} ${label}`} style={styles.line}>
          <VelorText.BodyTwo style={styles.label}>{label}</VelorText.BodyTwo>
          <FeeValue value={value} originalValue={originalValue} />
        </View>
      ))}
      <Spacer.V spacing={2} />
      <Divider />
      <Spacer.V spacing={2} />
      {total && (
        <View style={styles.line}>
          <VelorText.BodyTwo style={styles.label}>{total.label}</VelorText.BodyTwo>
          <View>
            <VelorText.BodyTwo>
              <VelorBold>{total.value}</VelorBold>
            </VelorText.BodyTwo>
            <Mark reference={total.reference} />
          </View>
        </View>
      )}
      <Spacer.V spacing={4} />
      <Notes
        references={references}
        renderDescription={(description) => <VelorText.Caption>{description}</VelorText.Caption>}
      />
      <Spacer.V spacing={6} />
      <Buttons.Primary active text="Close" onPress={onClose} />
    </>
  );
};

/**
 * The label takes the width that the value leaves, so a long label wraps instead of pushing the
 * value off the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 16, paddingVertical: 6 },
  label: { flex: 1 },
});
