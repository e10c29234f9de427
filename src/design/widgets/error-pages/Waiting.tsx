import type { ComponentProps } from 'react';

import { Spinner } from '../basics/VelorSpinner';
import { ErrorBody } from './FullScreenError';

export type Waited = ComponentProps<typeof ErrorBody> & { loading: boolean };

/** In the place of what a query brings: that it is on its way, or how to ask again. */
export const Waiting = ({ loading, error, refetch }: Waited) =>
  loading ? <Spinner flex={1} /> : <ErrorBody error={error} refetch={refetch} />;
