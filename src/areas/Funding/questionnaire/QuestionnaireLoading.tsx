import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';

export const QuestionnaireLoading = () => (
  <VelorBackground>
    <VelorPadded horizontalOnly useFlex={false}>
      <AppBar.ConnectedBackRow />
    </VelorPadded>
    <Spinner flex={1} />
  </VelorBackground>
);
