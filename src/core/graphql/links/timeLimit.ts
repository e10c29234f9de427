import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { throwError, timeout } from 'rxjs';

import { READING_TIME_LIMIT } from '../../rest/client';

/** They hand out codes and tokens: asked again, they do no harm. */
const harmlessMutations = new Set([
  'Login',
  'ResendMFA',
  'VerifyLoginMFA',
  'createPlaidLinkToken',
  'createPlaidMicroDepositToken',
]);

/** Whoever sends these finds out afterwards whether they were carried out. */
const mutationLimits = new Map([['deposit', 60_000]]);

const limitOf = ({ operationType, operationName = '' }: ApolloLink.Operation) =>
  operationType !== OperationTypeNode.MUTATION || harmlessMutations.has(operationName)
    ? READING_TIME_LIMIT
    : mutationLimits.get(operationName);

/** Gives up reading after a while, all tries together. What changes something may have been done, so its answer is waited for. */
export const createTimeLimitLink = () =>
  new ApolloLink((operation, forward) => {
    const answer = forward(operation);
    const first = limitOf(operation);
    if (!first) return answer;
    const fail = () => throwError(() => new TypeError('Network request failed'));
    return answer.pipe(timeout({ first, with: fail }));
  });
