import { ApolloLink } from '@apollo/client/link';
import { lastValueFrom, Observable, type Subscriber, Subject } from 'rxjs';

import type { MfaAction } from '../../../graphql/generated/schema';
import { createMFACancelledError, GraphQLErrorCode, hasGraphQLErrorCode, isMFARequiredError } from '../errors';
import { mfaHeaders } from './mfaHeaders';

interface HeldOperation {
  /** Sends the operation again with the code. Fails, and leaves the operation held, only when the code is refused. */
  confirm: (mfaToken: string, code: string) => Promise<void>;
  /** Gives the operation up, unless a code for it is on its way: then the service's answer decides. */
  cancel: () => void;
}

export interface MFAContext extends HeldOperation {
  mfaToken: string;
  action: MfaAction;
  operation: ApolloLink.Operation;
}

const hold = (
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
  caller: Subscriber<ApolloLink.Result>,
): HeldOperation => {
  let confirming: Promise<void> | undefined;
  let cancelled = false;

  const send = async (mfaToken: string, code: string) => {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...mfaHeaders(mfaToken, code) } }));
    let result: ApolloLink.Result;
    try {
      result = await lastValueFrom(forward(operation));
    } catch (error) {
      // Nobody knows whether it was carried out: the caller must hear of it, and nothing is sent once more from here.
      caller.error(error);
      return;
    }
    const refusal = result.errors?.find((error) =>
      hasGraphQLErrorCode(error, GraphQLErrorCode.MFA_VERIFICATION_FAILED),
    );
    if (refusal) throw new Error(refusal.message);
    caller.next(result);
    caller.complete();
  };

  const cancel = () => {
    cancelled = true;
    if (!confirming) caller.error(createMFACancelledError());
  };

  const confirm = (mfaToken: string, code: string) => {
    if (caller.closed) return Promise.resolve();
    confirming ??= send(mfaToken, code).finally(() => {
      confirming = undefined;
      if (cancelled) cancel();
    });
    return confirming;
  };

  return { confirm, cancel };
};

/** Holds an operation for which the service wants a second factor, until that is confirmed or given up. */
export class MFARetryLink extends ApolloLink {
  private readonly required = new Subject<MFAContext>();
  private held?: HeldOperation;

  /** What waits for a second factor. Whoever ends the last subscription gives up what is held. */
  readonly onMFARequired = new Observable<MFAContext>((subscriber) => {
    const subscription = this.required.subscribe(subscriber);
    return () => {
      subscription.unsubscribe();
      if (!this.required.observed) this.cancelHeld();
    };
  });

  cancelHeld() {
    this.held?.cancel();
    this.held = undefined;
  }

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return new Observable<ApolloLink.Result>((caller) => {
      let isHeld = false;
      const subscription = forward(operation).subscribe({
        next: (result) => {
          const challenge = result.errors?.find(isMFARequiredError);
          if (!challenge || !this.required.observed) return caller.next(result);
          isHeld = true;
          this.cancelHeld();
          this.held = hold(operation, forward, caller);
          const { mfaToken, action } = challenge.extensions as Pick<MFAContext, 'mfaToken' | 'action'>;
          return this.required.next({ mfaToken, action, operation, ...this.held });
        },
        error: (error) => caller.error(error),
        complete: () => {
          if (!isHeld) caller.complete();
        },
      });
      return () => subscription.unsubscribe();
    });
  }
}
