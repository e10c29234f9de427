import { useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import type { UiAction } from '../../../sdui/uiAction/types';
import { getLoadingStateForHandledUiAction, useHandleUiAction } from '../../../sdui/uiAction/uiAction';

type SectionButtonProps = { button: { text: string | null; action: UiAction | null } | null };

/** Main button of a section. */
export const SectionButton = ({ button }: SectionButtonProps) => {
  const handleUiAction = useHandleUiAction();
  const isLoading = useSelector((state) => getLoadingStateForHandledUiAction(state, button?.action));
  if (!button?.text) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={5} />
      <VDLButton
        variant="primary"
        text={button.text}
        loading={isLoading}
        onPress={() => handleUiAction(button.action)}
      />
    </VelorPadded>
  );
};
