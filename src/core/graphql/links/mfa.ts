import { ApolloLink } from '@apollo/client/link';
import { lastValueFrom, Observable, type Subscriber, Subject } from 'rxjs';

import type { MfaAction } from '../../../graphql/generated/schema';
import { logFailure } from '../../store/logFailure';
import { createMFACancelledError, GraphQLErrorCode, hasGraphQLErrorCode, isMFARequiredError } from '../errors';
import { mfaHeaders } from './mfaHeaders';

interface HeldOperation {
  /** Sends the operation again with the code. Rejects only when the code is refused; the operation then stays held. */
  confirm: (mfaToken: string, code: string) => Promise<void>;
  /** Cancels the operation, unless a code is being checked: then the service's response decides. */
  cancel: () => void;
}

export interface MFAContext extends HeldOperation {
  mfaToken: string;
  action: MfaAction;
  operation: ApolloLink.Operation;
}

/** Callbacks in an operation's context. */
export interface WaitingForCode {
  /** The operation was not carried out, and waits for a code. */
  onWait?: () => Promise<void>;
  /** Called before the operation is sent with a code. If this fails, it isn't sent. */
  onResend?: () => Promise<void>;
}

const hold = (
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
  caller: Subscriber<ApolloLink.Result>,
): HeldOperation => {
  const waiting = operation.getContext() as WaitingForCode;
  const wait = () => void logFailure(waiting.onWait?.());
  let confirming: Promise<void> | undefined;
  let cancelled = false;
  wait();

  const send = async (mfaToken: string, code: string) => {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...mfaHeaders(mfaToken, code) } }));
    let result: ApolloLink.Result;
    try {
      await waiting.onResend?.();
      result = await lastValueFrom(forward(operation));
    } catch (error) {
      // The outcome is unknown: report the error to the caller and don't retry.
      caller.error(error);
      return;
    }
    const refusal = result.errors?.find((error) =>
      hasGraphQLErrorCode(error, GraphQLErrorCode.MFA_VERIFICATION_FAILED),
    );
    if (refusal) {
      wait();
      throw new Error(refusal.message);
    }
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

/** Holds operations that need a second factor until the investor confirms or cancels. */
export class MFARetryLink extends ApolloLink {
  private readonly required = new Subject<MFAContext>();
  private held?: HeldOperation;

  /** Emits operations that need a second factor. Removing the last subscriber cancels the held one. */
  readonly onMFARequired = new Observable<MFAContext>((subscriber) => {
    // When Android replaces the app's window, the new prompt subscribes before the old one leaves, and knows no operation.
    this.cancelHeld();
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
