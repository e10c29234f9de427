import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

type SectionLinkProps = { text?: string | null; uiAction?: UiAction | null };

/** At the right end of a section's title: the way to more of it. */
export const SectionLink = ({ text, uiAction }: SectionLinkProps) => {
  const handleUiAction = useHandleUiAction();
  return <Buttons.Link text={text ?? ''} onPress={() => void handleUiAction(uiAction)} />;
};
