import { logFailure } from '../../../core/store/logFailure';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';

const noAnswer = { name: 'Unexpected error', message: 'The service has nothing to show here.' };

export type Waited = {
  loading: boolean;
  error?: { name: string; message: string };
  refetch: () => Promise<unknown>;
};

/** In the place of what a query brings: that it is on its way, or how to ask again. */
export const Waiting = ({ loading, error = noAnswer, refetch }: Waited) =>
  loading ? (
    <Spinner flex={1} />
  ) : (
    <ErrorBody error={error} refetch={() => void logFailure(refetch(), 'It is still missing')} />
  );
