import type { ComponentProps } from 'react';

import { Spinner } from '../basics/VelorSpinner';
import { ErrorBody } from './FullScreenError';

export type Waited = ComponentProps<typeof ErrorBody> & { loading: boolean };

/** Placeholder for a query's content: a spinner, or an error with a retry button. */
export const Waiting = ({ loading, error, refetch }: Waited) =>
  loading ? <Spinner flex={1} /> : <ErrorBody error={error} refetch={refetch} />;
