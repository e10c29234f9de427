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

import { checkSession, currentSession, SessionEnded, whenIdentified } from '../../session';

/** Ends pending queries with `SessionEnded` at a log-out, before Apollo Client fails them with an error of its own. */
export const createSignOutLink = (leaves: Observable<void>) =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION) return forward(operation);
    return forward(operation).pipe(
      takeUntil(leaves),
      throwIfEmpty(() => new SessionEnded()),
    );
  });

/** Holds query results back from the cache until the user is known. Mutations, such as a log-in, do not wait. */
export const createIdentityLink = () =>
  new ApolloLink((operation, forward) => {
    const identified = whenIdentified();
    if (!identified || operation.operationType === OperationTypeNode.MUTATION) return forward(operation);
    const answer = forward(operation).pipe(
      delayWhen(() => from(identified)),
      catchError(async (error: unknown) => {
        await identified;
        throw error;
      }),
    );
    // Fails at once when nobody is there: the same query of the next start would join one that is still open.
    return merge(from(identified).pipe(ignoreElements()), answer);
  });

/** Drops mutation responses after a log-out: they must not navigate for the next user or enter their cache. */
export const createSessionLink = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
    const requestSession = currentSession();
    return forward(operation).pipe(
      tap(() => checkSession(requestSession)),
      catchError((error: unknown) => {
        checkSession(requestSession);
        throw error;
      }),
    );
  });
