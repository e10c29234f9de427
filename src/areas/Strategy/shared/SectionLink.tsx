import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

type SectionLinkProps = { text?: string | null; uiAction?: UiAction | null };

/** Link to the rest of a section, at the right end of its title. */
export const SectionLink = ({ text, uiAction }: SectionLinkProps) => {
  const handleUiAction = useHandleUiAction();
  return <Buttons.Link text={text ?? ''} onPress={() => void handleUiAction(uiAction)} />;
};
