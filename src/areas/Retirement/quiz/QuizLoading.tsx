import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

export const QuizLoading = () => (
  <Templates.Basic>
    <TemplateElements.Header appBarType="none">
      <AppBar.ConnectedBackRow />
    </TemplateElements.Header>
    <Spinner flex={1} />
  </Templates.Basic>
);
