import { useIsSubmitting } from '../../../core/submission/submitOnce';
import { CustomUiActionId } from '../../../graphql/generated/schema';
import type { UiAction } from '../../../sdui/uiAction/types';
import { isCustomUiAction } from '../../../sdui/uiAction/validators';

const sending: string[] = [
  CustomUiActionId.NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT,
  CustomUiActionId.CANCEL_ACATS_TRANSFER,
];

/** Whether an action sends a request, or opens the drawer that asks before it. */
const sends = (action?: UiAction | null): boolean =>
  isCustomUiAction(action)
    ? sending.includes(action.customActionId)
    : action?.__typename === 'OpenDrawerUiAction' && action.drawer?.drawerId === 'cancel_drawer';

/** Returns whether a button is busy: true for buttons that send, while any request is being sent. */
export const useIsBusy = () => {
  const isSubmitting = useIsSubmitting();
  return (action?: UiAction | null) => isSubmitting && sends(action);
};
