import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';

export const QuestionnaireLoading = () => (
  <VelorBackground>
    <AppBar.ConnectedBackRow />
    <Spinner flex={1} />
  </VelorBackground>
);
