import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';

type ReceiptTitleProps = { header?: string | null; subheader?: string | null };

/** What a receipt is about, and how far that has come. */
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
