import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { catchError, of } from 'rxjs';

import { isOutcomeOpen } from '../../rest/client';
import { serviceErrors } from '../errors';

/**
 * Treats refused mutations as GraphQL results, whatever their status. For plain JSON with a status such as 401, Apollo
 * Client throws a network error instead: a wrong password would look like an outage, and nobody would be asked for a second
 * factor. Queries keep the network error, so that they are retried, for example after a rate limit.
 */
export const createRefusalLink = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
    return forward(operation).pipe(
      catchError((error: unknown) => {
        if (!ServerError.is(error) || isOutcomeOpen(error.statusCode) || !serviceErrors(error).length) throw error;
        return of(JSON.parse(error.bodyText) as ApolloLink.Result);
      }),
    );
  });
