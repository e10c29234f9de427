import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { useColor } from '../../../design/foundations/theme/colors';
import { Toast } from '../../../design/widgets/feedback/Toast';

export type Result = { isDone: boolean; message: string };

/** Toast with the result of a change. */
export const ResultToast = ({ isDone, message, onClose }: Result & { onClose: () => void }) => {
  const color = useColor('text.onButton.primary');
  const success = useColor('states.success');
  const failure = useColor('states.error');
  const Icon = isDone ? VelorIcon.CheckmarkCircle : VelorIcon.AlertTriangle;
  return (
    <Toast
      message={message}
      backgroundColor={isDone ? success : failure}
      textColor={color}
      icon={<Icon width={16} height={16} fill={color} />}
      closeTimeoutDelay={isDone ? 3000 : 5000}
      onClose={onClose}
    />
  );
};
