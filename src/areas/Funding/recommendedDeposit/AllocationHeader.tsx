import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';

export const AllocationHeader = ({ title, copy }: { title: string; copy: string }) => (
  <>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne color="text.secondary">{copy}</VelorText.BodyOne>
  </>
);
