import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

/** There is nothing here but the way back. */
export const EmptyPage = () => (
  <VelorBackground>
    <VelorPadded horizontalOnly>
      <AppBar.ConnectedBackRow />
    </VelorPadded>
  </VelorBackground>
);
