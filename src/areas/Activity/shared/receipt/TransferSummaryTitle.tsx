import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import type { Receipt } from './receipt';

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
    <VelorText.Heading2>{data.header}</VelorText.Heading2>
    {data.subheader && (
      <>
        <Spacer.V spacing={1} />
        <VelorText.BodyOne color="text.secondary">{data.subheader}</VelorText.BodyOne>
      </>
    )}
    {data.headerAction && <TransferSummaryAction {...data.headerAction} />}
  </>
);
