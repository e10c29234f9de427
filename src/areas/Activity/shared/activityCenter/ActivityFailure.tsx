import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';

/** Replaces a short list that failed to load. */
export const ActivityFailure = ({ retry }: { retry: () => void }) => (
  <>
    <Spacer.V spacing={2} />
    <VelorText.BodyTwo color="text.secondary">Your activity can&apos;t be shown right now.</VelorText.BodyTwo>
    <Spacer.V spacing={3} />
    <Buttons.Link text="Try Again" onPress={retry} />
  </>
);
