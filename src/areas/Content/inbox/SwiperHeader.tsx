import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';

type SwiperHeaderProps = { title: string; ctaLabel: string; onPress: () => void };

/** Heading of an Inbox section, with a link to all its items. */
export const SwiperHeader = ({ title, ctaLabel, onPress }: SwiperHeaderProps) => (
  <Row.SpaceBetween>
    <VelorText.Heading3>{title}</VelorText.Heading3>
    <Buttons.Link text={ctaLabel} onPress={onPress} />
  </Row.SpaceBetween>
);
