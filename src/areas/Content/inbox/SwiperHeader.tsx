import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';

type SwiperHeaderProps = { title: string; ctaLabel: string; onPress: () => void };

/** Heads a part of the Inbox, with the way to all of it. */
export const SwiperHeader = ({ title, ctaLabel, onPress }: SwiperHeaderProps) => (
  <Row.SpaceBetween>
    <VelorText.Heading3>{title}</VelorText.Heading3>
    <Buttons.Link text={ctaLabel} onPress={onPress} />
  </Row.SpaceBetween>
);
