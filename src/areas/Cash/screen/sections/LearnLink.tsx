/*
 * Draws an underlined, pressable text with a small gap above it and passes the link's action to
 * the shared UI action handler. Without a learn value it renders nothing, gap included.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import type { UiCashStrategySectionDepositProgressFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';

type LearnLinkProps = Pick<UiCashStrategySectionDepositProgressFieldsFragment, 'learn'>;

/** Link to more information, below the text of a card. */
export const LearnLink = ({ learn }: LearnLinkProps) => {
  // Called before the check on learn, so the order of hooks stays the same when the link appears
  // or disappears.
  const handleUiAction = useHandleUiAction();
  return learn ? (
    <>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo onPress={() => learn.uiAction && void handleUiAction(learn.uiAction)} hitSlop={10}>
        <VelorUnderline>{learn.text}</VelorUnderline>
      </VelorText.BodyTwo>
    </>
  ) : null;
};
