import { RetryLink } from '@apollo/client/link/retry';
import { OperationTypeNode } from 'graphql';

import { hasMFAHeaders } from './mfaHeaders';

/** Sends queries up to three times. Mutations and requests with a one-time code are sent once. */
export const createRetryLink = () =>
  new RetryLink({
    delay: { initial: 300, max: 30_000, jitter: true },
    attempts: {
      max: 3,
      retryIf: (_, operation) =>
        operation.operationType !== OperationTypeNode.MUTATION && !hasMFAHeaders(operation.getContext()),
    },
  });
