import { useColor } from '../../../design/foundations/theme/colors';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useGoToHoldingsHub } from '../shared/useGoToHoldingsHub';

/** The movers beside it have asked for what the hub shows. */
export const HoldingsHubEntry = ({ text = 'View All Holdings' }: { text?: string }) => {
  const { goToHoldingsHub } = useGoToHoldingsHub();
  const borderColor = useColor('surface.divider');
  return <VDLButton variant="tertiary" text={text} onPress={goToHoldingsHub} style={{ borderColor }} />;
};
