import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';

/** In place of what a section could not load. */
export const QueryError = ({ error }: { error: Error }) => (
  <VelorPadded useFlex={false}>
    <AlertCallout variant="ERROR" message={error.message} />
  </VelorPadded>
);
