import { FullScreenBlueSpinner } from '../../../design/widgets/basics/VelorSpinner';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';

/** Shown until the service has returned the pages of the flow. */
export const LoadingScreen = () => (
  <Templates.Basic>
    <TemplateElements.Body>
      <FullScreenBlueSpinner />
    </TemplateElements.Body>
  </Templates.Basic>
);
