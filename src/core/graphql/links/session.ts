import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { catchError, tap } from 'rxjs';

import { checkSession, currentSession } from '../../session';

/**
 * What was done for a user who has left must neither lead the next one anywhere nor enter their cache.
 * Queries need no such care: a log-out drops them together with the cache.
 */
export const createSessionLink = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
    const asked = currentSession();
    return forward(operation).pipe(
      tap(() => checkSession(asked)),
      catchError((error: unknown) => {
        checkSession(asked);
        throw error;
      }),
    );
  });
