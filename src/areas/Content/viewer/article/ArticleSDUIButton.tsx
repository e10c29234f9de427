/*
 * Shows the open content's call to action as a button in a floating footer. The container reads
 * label and action from the context, and a press tracks the tap and then runs the action. The
 * button has an error boundary of its own.
 */
import { trackContentTap } from '../../../../core/analytics/contentTracking';
import { useDispatch } from '../../../../core/store/hooks';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { ErrorSimplePage } from '../../../../design/widgets/error-pages/ErrorSimplePage';
import { FloatingFooter } from '../../../../design/widgets/page/FloatingFooter';
import { ErrorBoundary } from '../../../../navigation/boundaries/ErrorBoundary';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { useUniversalContentContext } from '../contentContext';

const tags = { service: 'Content', feature: 'ArticleCTA' };

const ArticleSDUIButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <ErrorBoundary tags={tags} fallback={<ErrorSimplePage />}>
    <FloatingFooter>
      <VDLButton variant="primary" text={text} onPress={onPress} />
    </FloatingFooter>
  </ErrorBoundary>
);

/** The content's call to action, at the bottom of the screen. */
export const ArticleSDUIButtonContainer = () => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const content = useUniversalContentContext();
  const { label, action } = content?.cta?.info ?? {};
  // The label decides whether there is a button. The action is not checked here and is handed on
  // as it is.
  if (!content || !label) return null;
  const { entryPoint, contentId, organizationIdentifier, strategyIdentifier } = content;
  // Dispatches the tap directly instead of using the tap context, so an absent organization is
  // 'unknown' here. The tracking is not awaited and does not hold up the action.
  const press = () => {
    void dispatch(
      trackContentTap({
        componentId: 'content_viewer_footer_button',
        entryPoint,
        contentId,
        buttonLabel: label,
        velorOrganization: organizationIdentifier?.velorOrganization ?? 'unknown',
        strategyKey: strategyIdentifier?.strategyKey ?? 'unknown',
      }),
    );
    void handleUiAction(action);
  };
  return <ArticleSDUIButton text={label} onPress={press} />;
};
