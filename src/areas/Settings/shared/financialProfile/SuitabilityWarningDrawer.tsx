import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';

interface SuitabilityWarningDrawerProps {
  showDrawer: boolean;
  onDismiss: () => void;
}

export const SuitabilityWarningDrawer = ({ showDrawer, onDismiss }: SuitabilityWarningDrawerProps) => (
  <Drawer
    show={showDrawer}
    onDismiss={onDismiss}
    title="Certain investment strategies may not be suitable based on your profile."
  >
    <Spacer.V spacing={4} />
    <VelorText.BodyOne color="text.secondary">
      At Velor, we encourage you to invest wisely and take suitabiltiy seriously. This is to help protect you from
      investments that might be too risky based on your risk profile and financial situation.
    </VelorText.BodyOne>
    <Spacer.V spacing={4} />
    <VelorText.BodyOne color="text.secondary">
      If your personal circumstances have changed, you can review and update your Investor Profile details.
    </VelorText.BodyOne>
    <Spacer.V spacing={6} />
    <VDLButton variant="primary" text="Got It" onPress={onDismiss} />
  </Drawer>
);
