import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { Paragraphs, RolloverEmail } from './texts';

/** Dead end: this account can't be rolled over yet, so there is only a back button. */
export const RolloverEmployed = () => (
  <SimplePage
    title="Account is not eligible for rollover"
    Body={
      <Paragraphs>
        {[
          'An employer-sponsored plan typically can be rolled over only after you are no longer employed by the administrator of that plan, and your account has become inactive.',
          <>
            Please come back once your situation changes, or if your employer explicitly does allow a rollover. Feel
            free to contact us at <RolloverEmail /> if you have further questions.
          </>,
        ]}
      </Paragraphs>
    }
  />
);
