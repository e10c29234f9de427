import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { dematerialize, filter, materialize, startWith, Subject, switchMap, tap } from 'rxjs';

import { countChanges, noteChange } from '../../changes';

const refreshes = new Subject<void>();

/**
 * Call before a refetch: sends open queries again if something has changed since they were sent, and ignores their first
 * response. Apollo Client lets a refetch join an open request for the same query, which may lack the change.
 */
export const renewOpenQueries = () => refreshes.next();

/** Counts mutations as changes, and lets `renewOpenQueries` send queries again. */
export const createRenewLink = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION)
      return forward(operation).pipe(tap({ next: noteChange, error: noteChange }));
    let changesWhenSent: number | undefined;
    return refreshes.pipe(
      startWith(undefined),
      filter(() => changesWhenSent !== countChanges()),
      switchMap(() => {
        changesWhenSent = countChanges();
        return forward(operation).pipe(materialize());
      }),
      // Completes with the response: `refreshes` itself never does.
      dematerialize(),
    );
  });
