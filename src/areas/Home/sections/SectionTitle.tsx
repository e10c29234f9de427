import { VelorText } from '../../../design/foundations/text/Text';

type SectionTitleProps = { title: string | null; subtitle: string | null };

export const SectionTitle = ({ title, subtitle }: SectionTitleProps) => (
  <>
    <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
    {Boolean(subtitle) && <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne>}
  </>
);
