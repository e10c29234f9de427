import { useColor } from '../../../design/foundations/theme/colors';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useGoToHoldingsHub } from '../shared/useGoToHoldingsHub';

/** Opens the holdings hub. Its data is in the cache already: the movers beside it run the same query. */
export const HoldingsHubEntry = ({ text = 'View All Holdings' }: { text?: string }) => {
  const { goToHoldingsHub } = useGoToHoldingsHub();
  const borderColor = useColor('surface.divider');
  return <VDLButton variant="tertiary" text={text} onPress={goToHoldingsHub} style={{ borderColor }} />;
};
