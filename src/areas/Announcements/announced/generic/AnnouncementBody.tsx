/*
 * Renders the body as plain text or, for the big variant, as centered text.
 */
import { VelorText } from '../../../../design/foundations/text/Text';
import type { Body } from './content';
import { Unhandled } from './Unhandled';

export const AnnouncementBody = ({ body }: { body: Body }) => {
  if (typeof body === 'string') return <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>;
  if (body.type !== 'SdUi/BigAnnouncementBody') {
    // The types leave no other variant here, so the cast is needed to read what the service really
    // sent.
    return <Unhandled part="body" type={(body as { type: unknown }).type} />;
  }
  return (
    <VelorText.BodyOne centered color="text.secondary">
      {body.value}
    </VelorText.BodyOne>
  );
};
