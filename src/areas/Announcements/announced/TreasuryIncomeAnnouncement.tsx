/*
 * Announces a payment in a sheet, with confetti over the whole screen. The amount and the heading
 * are small components, exported together with the confetti as one object, and the sheet here is
 * built from that object. The amount comes from the announcement, while the remaining props
 * control the sheet and go on to PlainSheet unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { splitAmount } from '../../../core/format/splitAmount';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Confetti } from '../../../design/widgets/animations/Confetti';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { PlainSheet } from './PlainSheet';

const Amount = ({ amount }: { amount: number }) => {
  // Here the point belongs to the dollars, so 19.996 becomes "$20." and "00". The nested cents
  // have the role none so that they don't count as a heading of their own.
  const { dollars, cents } = splitAmount(amount);
  return (
    <VelorText.Heading2 centered color="accent.core" style={styles.dollars}>
      {`${dollars}.`}
      <VelorText.Heading2 role="none" color="accent.core">
        {cents}
      </VelorText.Heading2>
    </VelorText.Heading2>
  );
};

const Heading = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <>
    <VelorText.Heading2 centered>{title}</VelorText.Heading2>
    <Spacer.V spacing={2.5} />
    <VelorText.BodyTwo centered color="text.secondary">
      {subtitle}
    </VelorText.BodyTwo>
  </>
);

/** Parts of a drawer about a payment. */
export const PaymentDrawerAnnouncement = { Amount, Heading, Confetti };

type TreasuryIncomeProps = DrawerControls & { amount: number };

/** Announces the monthly earnings of the Treasury strategy. */
export const TreasuryIncomeAnnouncement = ({ amount, ...drawer }: TreasuryIncomeProps) => {
  const dispatch = useDispatch();
  // Without the dismissal, the drawer would only be hidden while another page is in front, and
  // would appear again on the way back.
  const viewDetails = () => {
    drawer.onDismiss();
    dispatch(goto('ActivityCenter'));
  };
  // The confetti is mounted only while the sheet is shown, so it doesn't play behind a hidden
  // drawer and goes away as soon as closing starts.
  return (
    <PlainSheet {...drawer} label="Your monthly earnings" above={drawer.show && <PaymentDrawerAnnouncement.Confetti />}>
      <Spacer.V spacing={5} />
      <PaymentDrawerAnnouncement.Amount amount={amount} />
      <Spacer.V spacing={2} />
      <PaymentDrawerAnnouncement.Heading
        title="Your monthly earnings"
        subtitle="Earnings from last month have been deposited into your Velor Treasury balance"
      />
      <Spacer.V spacing={8} />
      <View style={styles.buttons}>
        <Buttons.Primary active text="View Details" onPress={viewDetails} />
        <Buttons.Tertiary text="Close" onPress={drawer.onDismiss} />
      </View>
    </PlainSheet>
  );
};

/**
 * The large size is set on the outer text, and the cents bring their own Heading2 style.
 */
const styles = StyleSheet.create({
  dollars: { fontSize: 40, lineHeight: 48 },
  buttons: { gap: 12 },
});
