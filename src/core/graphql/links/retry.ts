import { RetryLink } from '@apollo/client/link/retry';
import { OperationTypeNode } from 'graphql';

import { carriesMFA } from './mfaHeaders';

/** Tries a query up to three times. What changes something, or carries a one-time code, is sent once. */
export const createRetryLink = () =>
  new RetryLink({
    delay: { initial: 300, max: 30_000, jitter: true },
    attempts: {
      max: 3,
      retryIf: (_, operation) =>
        operation.operationType !== OperationTypeNode.MUTATION && !carriesMFA(operation.getContext()),
    },
  });
