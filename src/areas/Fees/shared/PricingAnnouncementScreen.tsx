import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

/** Stands in for the announcement of new fees until that is built. */
export const PricingAnnouncementScreen = ({ onExit }: { onExit: () => void }) => (
  <VelorBackground>
    <VelorPadded horizontalOnly>
      <AppBar.CloseMultiRow title="New fees" onClosePress={onExit} />
      <VelorText.BodyOne color="text.secondary">This page is not built yet.</VelorText.BodyOne>
    </VelorPadded>
  </VelorBackground>
);
