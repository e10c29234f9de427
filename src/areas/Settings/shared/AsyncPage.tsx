import type { ComponentProps, ReactNode } from 'react';

import type { NetworkRequestState } from '../../../core/store/types';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

type AsyncPageProps = ComponentProps<typeof SimplePage> & {
  request: NetworkRequestState;
  /** True if data is loaded already: it stays visible during a refetch and after a failure. */
  isKnown: boolean;
  Body: ReactNode;
};

/** Page that shows a spinner while loading, and the error message if there is no data. */
export const AsyncPage = ({ request: { inFlight, errorMsg }, isKnown, Body, ...page }: AsyncPageProps) => {
  if (isKnown) return <SimplePage {...page} Body={Body} />;
  const content = errorMsg ? <VelorText.BodyOne color="text.secondary">{errorMsg}</VelorText.BodyOne> : Body;
  return <SimplePage {...page} Body={inFlight ? <Spinner flex={1} /> : content} />;
};
