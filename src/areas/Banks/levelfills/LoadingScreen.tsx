import { FullScreenBlueSpinner } from '../../../design/widgets/basics/VelorSpinner';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

/** Waits until the service has said which page comes first. */
export const LoadingScreen = () => (
  <Templates.Basic>
    <TemplateElements.Body>
      <FullScreenBlueSpinner />
    </TemplateElements.Body>
  </Templates.Basic>
);
