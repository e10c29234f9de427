import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { catchError, delayWhen, from, type Observable, takeUntil, tap, throwIfEmpty } from 'rxjs';

import { checkSession, currentSession, SessionEnded, whenKnown } from '../../session';

/** Ends all queries without an answer when a user leaves, before the cache does so with words of its own. */
export const createLeavingLink = (leaves: Observable<void>) =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION) return forward(operation);
    return forward(operation).pipe(
      takeUntil(leaves),
      throwIfEmpty(() => new SessionEnded()),
    );
  });

/** Nothing enters the cache before it is known who is there. */
export const createIdentityLink = () =>
  new ApolloLink((operation, forward) => {
    const known = whenKnown();
    if (!known) return forward(operation);
    return forward(operation).pipe(
      delayWhen(() => from(known)),
      catchError(async (error: unknown) => {
        await known;
        throw error;
      }),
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
