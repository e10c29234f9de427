import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';

type CornerstonesProps = { show: boolean; onDismiss: () => void; onPrimary: () => void; onSecondary: () => void };

/** Explains why stocks and bonds can't be opted out. */
export const Cornerstones = ({ show, onDismiss, onPrimary, onSecondary }: CornerstonesProps) => (
  <Drawer
    show={show}
    onDismiss={onDismiss}
    title="Stocks and bonds are the cornerstone of our portfolio recommendations."
  >
    <Spacer.V spacing={4} />
    <VelorParagraph>
      <VelorText.BodyOne color="text.secondary">
        Given the time-tested, highly liquid, and diversifying nature of stocks and bonds, we recommend that they be
        part of your allocation and therefore cannot be removed. This helps target risk-adjusted returns that are
        customized to your preferences.
      </VelorText.BodyOne>
      <VelorText.BodyOne color="text.secondary">
        {"If you'd like to invest outside our recommendation, you may do so by choosing your own investments."}
      </VelorText.BodyOne>
    </VelorParagraph>
    <Spacer.V spacing={6} />
    <VDLButton variant="primary" text="I Understand" onPress={onPrimary} />
    <Spacer.V spacing={2} />
    <VDLButton variant="tertiary" text="Choose Investments" onPress={onSecondary} />
  </Drawer>
);
