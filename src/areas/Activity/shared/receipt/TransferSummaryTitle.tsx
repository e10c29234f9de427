import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import type { Receipt } from './receipt';
import { ReceiptTitle } from './ReceiptTitle';

const TransferSummaryAction = ({ action, label }: NonNullable<Receipt['headerAction']>) => {
  const handleUiAction = useHandleUiAction();
  return (
    <>
      <Spacer.V spacing={1} />
      <Buttons.CTAText text={label ?? ''} rightIcon="ArrowForward" onPress={() => void handleUiAction(action)} />
    </>
  );
};

export const TransferSummaryTitle = ({ data }: { data: Receipt }) => (
  <>
    <ReceiptTitle {...data} />
    {data.headerAction && <TransferSummaryAction {...data.headerAction} />}
  </>
);
