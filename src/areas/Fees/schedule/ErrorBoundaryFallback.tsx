import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { openChatWindow } from '../../Support/shared/chat';

type ErrorBoundaryFallbackProps = { retry: () => unknown; onBack?: () => void };

/** Stands in for a page about fees that could not be loaded, and goes back the way that page would. */
export const ErrorBoundaryFallback = ({ retry, onBack }: ErrorBoundaryFallbackProps) => {
  const dispatch = useDispatch();
  const help = <AppBar.NeedHelpElement onPress={() => void logFailure(dispatch(openChatWindow()))} />;
  return (
    <FullStoryView name="FundingV3/ErrorBoundaryFallback" trackRendered fillParent>
      <ErrorSimplePage retry={retry} AppBar={onBack && <AppBar.BackRow onBackPress={onBack} CTA={help} />} />
    </FullStoryView>
  );
};
