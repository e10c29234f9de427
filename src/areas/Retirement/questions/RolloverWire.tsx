import { IntentPage } from './IntentPage';
import { RolloverEmail } from './texts';

export const RolloverWire = () => (
  <IntentPage
    title="Wire Instructions"
    paragraphs={[
      'After pressing Continue, we will send wire instructions to your email. Please be sure to follow these instructions carefully.',
      <>
        Notify us at <RolloverEmail /> once your wire transfer has been sent. This is critical to ensure proper and
        timely processing of your wire.
      </>,
    ]}
  />
);
