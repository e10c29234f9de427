/*
 * Shows a failed section as an error callout, under the section's title if there is one, with the
 * message derived from the error by messageToShow.
 */
import { MISSING_DATA_ERROR_MSG, messageToShow } from '../../../core/store/messageToShow';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';
import SectionTitleRow from './SectionTitleRow';

interface QueryErrorProps {
  error: unknown;
  /** Title of the section that failed to load. */
  title?: string | null;
  /**
   * Its result is ignored, so a function that returns a promise can be passed as it is. Without
   * it, no button is shown.
   */
  retry?: () => unknown;
}

/** Error state of a section, with a retry button. */
export const QueryError = ({ error, title, retry }: QueryErrorProps) => (
  <>
    {title ? <SectionTitleRow title={title} /> : null}
    <VelorPadded useFlex={false}>
      <AlertCallout variant="ERROR" message={messageToShow(error, MISSING_DATA_ERROR_MSG)} />
      {retry && (
        <>
          <Spacer.V spacing={3} />
          <Buttons.Link text="Try Again" onPress={() => void retry()} />
        </>
      )}
    </VelorPadded>
  </>
);
