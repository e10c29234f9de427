import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { NeedHelp } from '../../Support/shared/NeedHelp';

type ErrorBoundaryFallbackProps = { retry: () => unknown; onBack?: () => void };

/** Replaces a fee page that could not be loaded. Its back button does the same as on that page. */
export const ErrorBoundaryFallback = ({ retry, onBack }: ErrorBoundaryFallbackProps) => {
  return (
    <FullStoryView name="FundingV3/ErrorBoundaryFallback" trackRendered fillParent>
      <ErrorSimplePage retry={retry} AppBar={onBack && <AppBar.BackRow onBackPress={onBack} CTA={<NeedHelp />} />} />
    </FullStoryView>
  );
};
