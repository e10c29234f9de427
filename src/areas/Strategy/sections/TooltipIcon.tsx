/*
 * Draws an information icon that runs the given action when pressed, or nothing without an action.
 */
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

/** Icon beside a section's title that opens its explanation. */
export const TooltipIcon = ({ action }: { action?: UiAction | null }) => {
  // Called before the early return because hooks must run on each render.
  const handleUiAction = useHandleUiAction();
  if (!action) return null;
  return (
    <VelorIcon.InformationCircle width={20} height={20} hitSlop={12} onPress={() => void handleUiAction(action)} />
  );
};
