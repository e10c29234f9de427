import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';

export const Greeting = ({ header, subheader }: { header?: string | null; subheader?: string | null }) => (
  <>
    {Boolean(header) && <VelorText.Heading2>{header}</VelorText.Heading2>}
    {Boolean(header && subheader) && <Spacer.V spacing={1} />}
    {Boolean(subheader) && <VelorText.BodyOne color="text.secondary">{subheader}</VelorText.BodyOne>}
  </>
);
