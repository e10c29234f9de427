import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';

type LiquidateAllDrawerProps = { show: boolean; onDismiss: () => void; onConfirm: () => void; text?: string };

/** Offers to withdraw everything when less than the strategy's minimum would remain. */
export const LiquidateAllDrawer = ({ show, onDismiss, onConfirm, text }: LiquidateAllDrawerProps) => (
  <Drawer.Short
    show={show}
    onDismiss={onDismiss}
    label="Withdraw all?"
    footer={
      <>
        <VDLButton variant="primary" text="Withdraw Full Balance" onPress={onConfirm} />
        <Spacer.V spacing={2} />
        <VDLButton variant="tertiary" text="Never Mind" onPress={onDismiss} />
      </>
    }
  >
    <VelorText.Heading2>Withdraw all?</VelorText.Heading2>
    {text && (
      <>
        <Spacer.V spacing={4} />
        <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
      </>
    )}
    <Spacer.V spacing={4} />
  </Drawer.Short>
);
