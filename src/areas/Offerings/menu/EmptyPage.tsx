import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

/** Page with nothing but a back button. */
export const EmptyPage = () => (
  <VelorBackground>
    <VelorPadded horizontalOnly>
      <AppBar.ConnectedBackRow />
    </VelorPadded>
  </VelorBackground>
);
