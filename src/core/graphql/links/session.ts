import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import {
  catchError,
  delayWhen,
  from,
  ignoreElements,
  merge,
  type Observable,
  takeUntil,
  tap,
  throwIfEmpty,
} from 'rxjs';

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

/** Keeps query results out of the cache until it is known who is there. A mutation, such as a log-in, doesn't wait. */
export const createIdentityLink = () =>
  new ApolloLink((operation, forward) => {
    const known = whenKnown();
    if (!known || operation.operationType === OperationTypeNode.MUTATION) return forward(operation);
    const answer = forward(operation).pipe(
      delayWhen(() => from(known)),
      catchError(async (error: unknown) => {
        await known;
        throw error;
      }),
    );
    // Fails at once when nobody is there: the same query of the next start would join one that is still open.
    return merge(from(known).pipe(ignoreElements()), answer);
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
