import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { catchError, type Observable, takeUntil, tap, throwIfEmpty } from 'rxjs';

import { checkSession, currentSession, SessionEnded } from '../../session';

/** Ends all queries without an answer when a user leaves, before the cache does so with words of its own. */
export const createLeavingLink = (leaves: Observable<void>) =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION) return forward(operation);
    return forward(operation).pipe(
      takeUntil(leaves),
      throwIfEmpty(() => new SessionEnded()),
    );
  });

/** What was done for a user who has left must neither lead the next one anywhere nor enter their cache. */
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
