import type { ComponentProps, ReactNode } from 'react';

import type { NetworkRequestState } from '../../../core/store/types';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

type AsyncPageProps = ComponentProps<typeof SimplePage> & {
  request: NetworkRequestState;
  /** What is known stays while it is asked for anew, and when that fails. */
  isKnown: boolean;
  Body: ReactNode;
};

/** A page that waits for a request, or tells why there is nothing to show. */
export const AsyncPage = ({ request: { inFlight, errorMsg }, isKnown, Body, ...page }: AsyncPageProps) => {
  if (isKnown) return <SimplePage {...page} Body={Body} />;
  const content = errorMsg ? <VelorText.BodyOne color="text.secondary">{errorMsg}</VelorText.BodyOne> : Body;
  return <SimplePage {...page} Body={inFlight ? <Spinner flex={1} /> : content} />;
};
