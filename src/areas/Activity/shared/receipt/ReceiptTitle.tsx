import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';

type ReceiptTitleProps = { header?: string | null; subheader?: string | null };

/** Title and status of a receipt. */
export const ReceiptTitle = ({ header, subheader }: ReceiptTitleProps) => (
  <>
    <VelorText.Heading2>{header}</VelorText.Heading2>
    {subheader ? (
      <>
        <Spacer.V spacing={1} />
        <VelorText.BodyOne color="text.secondary">{subheader}</VelorText.BodyOne>
      </>
    ) : null}
  </>
);
